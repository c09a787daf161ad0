namespace Kestova.Camps;

// The winners get their names.
public sealed partial class C3_L05
{
    public Node V3() => NameThem([Place.Playground, Place.SchoolYard, Place.Theatre, Place.Park, Place.Mountains], [.. Words[..3], Words[3] with { Question = "Fox and the snail are running. What is it?" }, Words[4]],
        Friend("rabbit", 0, Pose.Jump, .38f, -95).AtIt().Feels(Feeling.Happy),
        AsOne(Friend("fox", 40, Pose.Kick, .5f, -120).AtIt(), Pic("⚽", -90, -60, 80).Moves(-400, 500, .3f, .9f)),
        Clapping("panda", 0, .1f, .5f, y: -120),
        AsOne(Pill("pole", 66, -25, 8, 190, "#8A93A6"), Pic("🏁", 130, 40, 140), Friend("fox", -90, Pose.Run, .36f, -120).AtIt(), Friend("snail", -30, Pose.Cheer, .5f, -120).Moves(60, -120, .2f, 1)),
        AsOne(Carrying("mouse", .42f, -120), Pic("🪨", 0, 120, 190).Bobs(0, 60, .1f).Bobs(0, 60, .8f)));
}
