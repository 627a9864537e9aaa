layout(location = 0) in vec3 position;
layout(location = 3) in vec4 shadedColor;
uniform mat4 place;
uniform mat4 seen;
out vec3 world;
out float shore;
#ifdef SHADOWS
uniform mat4 sunView;
out vec3 shadowPlace;
#endif

void main()
{
    vec4 at = vec4(position, 1.0) * place;
    world = at.xyz;
    shore = shadedColor.a;
#ifdef SHADOWS
    shadowPlace = (at * sunView).xyz * 0.5 + 0.5;
#endif
    gl_Position = at * seen;
}
