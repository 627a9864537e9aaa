layout(location = 0) in vec3 position;
layout(location = 1) in vec2 within;
layout(location = 3) in vec4 paint;
uniform mat4 seen;
out vec2 disc;
out vec4 tint;

void main()
{
    disc = within;
    tint = paint;
    gl_Position = vec4(position, 1.0) * seen;
}
