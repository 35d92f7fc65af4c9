// A picture as it is. This runs for every pixel of the window, so it leaves out even the tint.
uniform sampler2D picture;

void main()
{
    gl_FragColor = texture2D(picture, uv);
}
