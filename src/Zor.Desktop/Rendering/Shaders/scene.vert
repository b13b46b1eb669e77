layout(location = 0) in vec3 position;
layout(location = 1) in vec3 normal;
layout(location = 2) in vec2 at;
layout(location = 3) in float bone;
layout(location = 4) in vec4 place; // where the copy stands, and its heading
layout(location = 5) in vec4 tint;  // its colour, and how much it shines by itself
layout(location = 6) in vec2 cell;  // its part of the picture

uniform mat4 model;
uniform mat4 camera;
uniform mat4 sunlight;
uniform vec2 lens;
#ifdef BODY
uniform mat4 bones[12];
#endif

out vec3 ground;
out vec3 facing;
out vec2 inPicture;
out vec4 colour;
out vec3 inShadow;

void main()
{
    float c = cos(place.w), s = sin(place.w);
    mat3 turn = mat3(c, 0., -s, 0., 1., 0., s, 0., c);
#ifdef BODY
    mat4 own = model * bones[int(bone)];
#else
    mat4 own = model;
#endif
    ground = turn * (own * vec4(position, 1.)).xyz + place.xyz;
    facing = turn * (mat3(own) * normal);
    inPicture = at + cell;
    colour = tint;
    inShadow = (sunlight * vec4(ground, 1.)).xyz * .5 + .5;
    gl_Position = camera * vec4(ground, 1.);
#ifdef HALO
    gl_Position = camera * vec4(place.xyz, 1.) + vec4(position.xy * lens, 0., 0.);
    // Whoever stands right below a lamp is not in its haze.
    colour.a *= clamp(gl_Position.w / 40. - .6, 0., 1.);
#endif
}
