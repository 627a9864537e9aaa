layout(location = 0) in vec3 position;
layout(location = 3) in vec4 shadedColor;
uniform mat4 place;
uniform mat4 seen;
out vec3 world;
out float shore;

void main()
{
    vec4 at = vec4(position, 1.0) * place;
    world = at.xyz;
    shore = shadedColor.a;
    gl_Position = at * seen;
}
