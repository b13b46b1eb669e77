namespace Zor.Core;

public static partial class Constants
{
    public const byte PLAYER_BOOST_COST_HEAL = 50;
    public const byte PLAYER_BOOST_COST_FITNESS = 25;
    public const byte PLAYER_BOOST_COST_MORALE = 25;
    public const byte PLAYER_BOOST_COST_SCOUT = 100;
    public const byte PLAYER_BOOST_COST_COACH_REPORT_1 = 180;
    public const byte PLAYER_BOOST_COST_COACH_REPORT_2 = 60;
    public const byte PLAYER_BOOST_COST_COACH_REPORT_3 = 30;

    public const string CONST_PLAYER_BOOST_HEAL = "heal";
    public const string CONST_PLAYER_BOOST_FITNESS = "fitness";
    public const string CONST_PLAYER_BOOST_MORALE = "morale";
    public const string CONST_PLAYER_BOOST_SUSPENSION = "suspension";
    public const string CONST_PLAYER_BOOST_CHEMISTRY = "chemistry";

    public const int CONST_PURCHASE_HEAL_INJURY = 2;
    public const int CONST_PURCHASE_BOOST_MORALE = 4;
    public const int CONST_PURCHASE_BOOST_FITNESS = 5;
    public const int CONST_PURCHASE_PLAYER = 10;
    public const int CONST_PURCHASE_FACILITY = 13;
    public const int CONST_PURCHASE_LIFE_CONTRACT = 14;
    public const int CONST_PURCHASE_COACH_REPORT = 15;

    public const int SPOTLIGHT_REFRESH_PRICE = 100;
    public const int SHOP_MYSTERY_PLAYER_PRICE = 1500;
    public const int RESET_FACILITIES_COST = 500;

    public const int FreePackWaitTimeHours = 4;
    public const int FIRST_FREE_PACK = 1;
    public const int EXTRA_FREE_PACK = 3;

    public const int SessionsBeforeInterstitial = 1;
    public const int MatchesBeforeInterstitial = 1;
    public const int RewardAdsInterstitial = 4;

    public const int CONST_FACILITY_UPGRADE_PROMPT_CHANCE = 50;
    public const int CONST_SCOUTS_IDLE_PROMPT_CHANCE = 50;
    public const int CONST_TRAINING_IDLE_PROMPT_CHANCE = 50;

    public const int FACEBOOK_CONNECT_NUM_SLOTS_REWARD = 2;
    public const int FACEBOOK_CONNECT_NUM_CREDITS_REWARD = 250;
    public const int CONST_PUSHTYPYE_SENDGIFT = 1;

    public const int CONST_STADIUM_SIZE_ACHIEVEMENT_REQUIREMENT = 100000;
    public const int CONST_SELLINGBUYING_ACHIEVEMENT_AMOUNT = 60000000;
    public const int CONST_ACHIEVEMENT_TOTAL_SHOTS_1 = 25;
    public const int CONST_ACHIEVEMENT_TOTAL_SHOTS_ON_TARGET_1 = 15;

    public const int CONST_FACILITY_COST_TRAINING = 500000;
    public const int CONST_FACILITY_COST_STADIUM = 2000000;
    public const int CONST_FACILITY_COST_SCOUTING = 1000000;
    public const int CONST_FACILITY_COST_YOUTH = 1000000;

    public const float TV_PREC = 0.5f;
    public const float GATE_PERC = 0.5f;
    public const int PRIZEMONEY_PERC = 14;
}
