layout(location = 0) in vec3 position;
layout(location = 1) in vec2 surfaceHere;
layout(location = 2) in vec3 normalHere;
layout(location = 3) in vec4 paintHere;
uniform mat4 seen;
out vec3 normal;
out vec2 surface;
out vec4 paint;

void main()
{
    normal = normalHere;
    surface = surfaceHere;
    paint = paintHere;
    gl_Position = vec4(position, 1.0) * seen;
}
