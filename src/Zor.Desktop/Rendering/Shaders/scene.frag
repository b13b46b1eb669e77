out vec4 result;

#ifdef SMOOTH
uniform sampler2D picture;
uniform vec2 size;

float brightness(ivec2 off)
{
    return dot(texelFetch(picture, clamp(ivec2(gl_FragCoord.xy) + off, ivec2(0), ivec2(size) - 1), 0).rgb, vec3(.3, .59, .11));
}

// Where it gets brighter to one side, the colours along the edge flow into each other.
void main()
{
    float a = brightness(ivec2(-1, -1)), b = brightness(ivec2(1, -1)), c = brightness(ivec2(-1, 1)), d = brightness(ivec2(1, 1));
    vec2 along = vec2(c + d - a - b, a + c - b - d);
    float weak = max((a + b + c + d) * .03, .01);
    along = clamp(along / (min(abs(along.x), abs(along.y)) + weak), -3., 3.) / size;
    vec2 at = gl_FragCoord.xy / size;
    result = (texture(picture, at - along * .18) + texture(picture, at + along * .18)) * .5;
}
#elif defined(SHADE)
uniform float darkness;

void main()
{
    result = vec4(0., 0., 0., darkness);
}
#else
in vec3 ground;
in vec2 inPicture;
in vec4 colour;

uniform sampler2D picture;
uniform vec2 size;
uniform float time;
uniform float mood;
uniform float fill;
uniform float pool;
uniform float snow;
uniform float shade;

// The corners of the picture lie a little in the dark.
vec3 framed(vec3 light)
{
    vec2 off = gl_FragCoord.xy / size - .5;
    return light * (1.08 - .9 * dot(off, off));
}

#ifdef GRASS
float cover(float away, float width)
{
    // From afar a line would drown in the grass; it never gets thinner than a pixel.
    return clamp((max(.065, width * .42) - away) / width + .5, 0., 1.);
}

// How much of a pixel is painted. Both halves and both sides are alike.
float painted(vec2 p, vec2 pixel)
{
    float upright = min(min(max(abs(p.x - 52.), p.y - 39.), max(p.x, p.y - 39.)), min(max(abs(p.x - 35.5), p.y - 20.15), max(abs(p.x - 46.5), p.y - 9.15)));
    float level = min(min(abs(p.y - 39.), max(abs(p.y - 20.15), 35.5 - p.x)), max(abs(p.y - 9.15), 46.5 - p.x));
    vec2 spot = p - vec2(41., 0.);
    float middle = length(p), before = length(spot);
    float circle = min(abs(middle - 9.15), middle - .06), arc = min(max(abs(before - 9.15), p.x - 35.5), before - .06);
    float lines = max(cover(upright, pixel.x), cover(max(level, p.x - 52.), pixel.y));
    float rounds = max(cover(circle, dot(abs(p), pixel) / max(middle, .01)), cover(arc, dot(abs(spot), pixel) / max(before, .01)));
    return max(lines, max(rounds, cover(max(abs(length(p - vec2(52., 39.)) - 1.), max(p.x - 52., p.y - 39.)), pixel.y)));
}

void main()
{
    vec2 p = ground.xz;
    // How light it was mown comes with the shape.
    vec3 grass = mix(vec3(.176, .470, .268), vec3(.222, .560, .322), inPicture.x);
    float blades = texture(picture, p * .09).r;
#ifdef SOFT
    blades = mix(blades, texture(picture, p * .023).r, .4);
#endif
    grass *= .86 + .28 * blades;
    grass = mix(grass, vec3(.86, .90, .94), snow * smoothstep(.25, .75, blades + snow * .3));
    // On snow white lines would be lost.
    grass = mix(grass, mix(vec3(.91, .96, .92), vec3(.80, .20, .07), step(.05, snow)), painted(abs(p), max(fwidth(p), .001)) * .94);
    grass *= mix(.56, 1., smoothstep(shade - .5, shade + .5, p.y));
    // The lamps are aimed at the middle.
    grass *= 1.1 - .32 * pool * smoothstep(.1, 1.25, length(p / vec2(62., 48.)));
    result = vec4(framed(grass * colour.rgb * .9), 1.);
}
#elif defined(HALO)
void main()
{
    float far = length(inPicture - .5) * 2.;
    float light = pow(max(1. - far, 0.), 3.);
    result = vec4(colour.rgb * light * colour.a, 0.);
}
#elif defined(RAIN)
void main()
{
    vec2 off = abs(inPicture - .5) * 2.;
    result = vec4(colour.rgb, 1.) * colour.a * (1. - off.x * off.x) * (1. - off.y * off.y);
}
#else
#ifdef CROWD
// Every seat has a number, and with it a person from the sheet of eight by eight.
vec4 someone(float seat, vec2 at)
{
    float luck = fract(sin(seat * 12.9898) * 43758.5453);
    float who = floor(luck * 64.), own = fract(luck * 977.);
    // Nobody sits quite still, and a few never sit. The better the mood, the more of them are on their feet.
    float jumping = step(.93 - max(mood - 2., 0.) * .8, own), standing = step(.96 - clamp(mood - 1., 0., 1.) * .75, fract(luck * 5323.));
    float up = .02 * sin(time * (1.5 + own * 3.) + own * 40.) + max(jumping * .2 * abs(sin(time * (4. + own * 2.) + own * 90.)), standing * .12) - .06 * max(1. - mood, 0.);
    vec2 inside = clamp(vec2(at.x + (own - .5) * .16, at.y + up), .02, .98);
    vec2 cell = vec2(mod(who, 8.), floor(who / 8.));
    vec4 ink = textureGrad(picture, (cell + inside) / 8., dFdx(inPicture) / 8., dFdy(inPicture) / 8.);
    return vec4(ink.rgb * (.7 + .3 * fract(luck * 313.)), ink.a * step(fract(luck * 71.), fill * .96));
}
#endif

void main()
{
#ifdef CROWD
    vec4 ink = someone(floor(inPicture.x), vec2(fract(inPicture.x), inPicture.y));
#else
    vec4 ink = texture(picture, inPicture);
#endif
#ifdef CUT
    if (ink.a < .45)
        discard;
    ink /= ink.a;
#endif
#ifdef BODY
    // Even black cloth throws back some light, or nobody would see its folds.
    ink.rgb += .09 * (1. - ink.rgb) * (1. - ink.rgb);
#endif
    result = vec4(framed(ink.rgb * colour.rgb), ink.a);
}
#endif
#endif
