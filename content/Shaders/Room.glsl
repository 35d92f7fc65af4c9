// Floor and walls under the light map, which holds halves. The picture's alpha says how much the floor mirrors; wet floor also shines.
// Light above 1 is held back, or torches burn out.
uniform sampler2D picture;
uniform sampler2D lightMap;
uniform vec4 pixel;

void main()
{
    vec4 p = texture2D(picture, uv);
    vec3 light = texture2D(lightMap, gl_FragCoord.xy * pixel.xy).rgb * 2.0;
    gl_FragColor = vec4(p.rgb * (min(light, 1.0) + max(light - 1.0, 0.0) * 0.35) + light * p.a * 0.06, p.a);
}
