#ifdef SMOOTH
// One triangle that reaches over the whole picture.
void main()
{
    gl_Position = vec4(gl_VertexID == 1 ? 3. : -1., gl_VertexID == 2 ? 3. : -1., 0., 1.);
}
#else
layout(location = 0) in vec3 position;
layout(location = 1) in vec3 normal;
layout(location = 2) in vec2 at;
layout(location = 3) in float bone;
layout(location = 4) in vec4 place; // where the copy stands, and its heading
layout(location = 5) in vec4 tint;  // its colour, and how much it shines by itself
layout(location = 6) in vec2 cell;  // its part of the picture

uniform mat4 model;
uniform mat4 camera;
#ifdef BODY
uniform mat4 bones[BONES];

// For each bone the one that it hangs from.
const int above[BONES] = int[](ABOVE);

// What lies between two bones follows both: behind the point stands the share of the one above.
mat4 moved()
{
    int own = int(bone);
    return bones[own] + (bones[above[own]] - bones[own]) * fract(bone);
}
#endif

#ifdef SHADE
void main()
{
    float c = cos(place.w), s = sin(place.w);
#ifdef BODY
    vec3 own = (model * (moved() * vec4(position, 1.))).xyz;
#else
    vec3 own = (model * vec4(position, 1.)).xyz;
#endif
    gl_Position = camera * vec4(mat3(c, 0., -s, 0., 1., 0., s, 0., c) * own + place.xyz, 1.);
}
#else
uniform vec2 lens;
uniform vec3 eye;
uniform float time;
uniform float mood;
uniform vec2 shift;
uniform vec3 around;
uniform vec3 lampWays[4];
uniform vec3 lampColours[4];
uniform float stands;
uniform float shade;

out vec3 ground;
out vec2 inPicture;
out vec4 colour;

void main()
{
#ifdef RAIN
    // Everything falls in a box round the eye and begins again above: x and z of the copy's cell are its slant and its speed.
    const vec3 box = vec3(34., 17., 34.);
    vec3 fall = place.xyz * box + vec3(cell.x, -1., cell.x * .4) * cell.y * time;
    ground = eye + (fract((fall - eye) / box) - .5) * box;
    vec3 along = normalize(vec3(-cell.x, 1., -cell.x * .4));
    vec4 low = camera * vec4(ground, 1.), high = camera * vec4(ground + along * position.y, 1.);
    gl_Position = mix(low, high, step(.001, position.y)) + vec4(position.x * lens.x, 0., 0., 0.);
    inPicture = at;
    colour = tint;
    // A drop before the lens would be a bar across the picture.
    colour.a *= smoothstep(2., 7., gl_Position.w);
#else
    float c = cos(place.w), s = sin(place.w);
    mat3 turn = mat3(c, 0., -s, 0., 1., 0., s, 0., c);
#ifdef BODY
    mat4 own = model * moved();
#else
    mat4 own = model;
#endif
    vec3 at3 = (own * vec4(position, 1.)).xyz;
#ifdef FLAG
    // Swung from side to side by its pole, each at its own pace; the loose end of the cloth comes after.
    float own_ = fract(sin(dot(place.xyz, vec3(12.98, 4.7, 78.23))) * 437.58), beat = time * (2.2 + own_ * 1.6) + own_ * 40.;
    float sway = sin(beat) * .38 * max(mood, .6), late = sin(beat - at3.x * 1.5) * .5 + sin(time * 7. - at3.x * 5. + own_ * 9.) * .1;
    at3 = vec3(at3.x * cos(late) + (at3.y - .9) * sway, at3.y - .2 * abs(sway) * at3.x, at3.x * sin(late));
#endif
    ground = turn * at3 + place.xyz;
    inPicture = at + cell + shift;
    gl_Position = camera * vec4(ground, 1.);
#ifdef HALO
    colour = tint;
    gl_Position = camera * vec4(place.xyz, 1.) + vec4(position.xy * lens, 0., 0.);
    // Whoever stands right below a lamp is not in its haze.
    colour.a *= clamp(gl_Position.w / 40. - .6, 0., 1.);
#else
    vec3 facing = normalize(turn * (mat3(own) * normal));
    vec3 light = vec3(0.);
    for (int i = 0; i < 4; i++)
        light += lampColours[i] * max(dot(facing, lampWays[i]), 0.);
#ifndef GRASS
    // Behind the line there is no sun but high up on the far side.
    float sunny = smoothstep(shade - .6, shade + .6, ground.z);
#ifdef BODY
    // The sky lights men from above, grass and ground from below, and in the shadow the sunny side of the pitch still does.
    // All of it is warmer than what else stands there, or skin would look grey; and white stays a little below its brightest.
    vec3 soft = mix(around, vec3(dot(around, vec3(.36))), .85);
    light = light * mix(.24, .75, sunny) + soft * mix(vec3(.96, .89, .8), vec3(1.2, 1.16, 1.11), facing.y * .5 + .5);
    light = min(light, .95 + (light - .95) * .4);
#else
    light = light * sunny + around * (.9 + .18 * facing.y);
#endif
#else
    light += around * (.9 + .18 * facing.y);
#endif
    // The lamps are aimed at the pitch, so that the last rows sit in the dark.
    light *= mix(1.06, stands, smoothstep(3., 26., ground.y));
    colour = vec4(tint.rgb * mix(light, vec3(1.), tint.a), 1.);
#endif
#endif
}
#endif
#endif
