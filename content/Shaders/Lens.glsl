// The finished scene before it is enlarged. lens: colour shift, vignette, grey, gain; tint: colour; extent: how much of the scene the window shows.
uniform sampler2D scene;
uniform vec4 lens;
uniform vec4 tint;
uniform vec4 extent;

void main()
{
    vec2 d = (uv - 0.5) * extent.xy;
    vec2 shift = d * dot(d, d) * lens.x;
    vec3 c = vec3(texture2D(scene, uv - shift).r, texture2D(scene, uv).g, texture2D(scene, uv + shift).b);
    c = mix(c, vec3(dot(c, vec3(0.3, 0.59, 0.11))), lens.z);
    gl_FragColor = vec4(c * tint.rgb * lens.w * (1.0 - lens.y * dot(d, d)), 1.0);
}
