namespace Kestova.Camps;

public class C2_L06_V4 : LetterSong
{
    public C2_L06_V4() => alphabet = ["q", "r", "s", "t", "u", "v"];

    protected override (float, float, float, float, float) Pace => (.5f, .5f, 0, 3.7f, 3);
}
