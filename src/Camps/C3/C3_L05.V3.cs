namespace Kestova.Camps;

// The winners get their names.
public sealed partial class C3_L05
{
    public Node V3()
    {
        // Three friends each do something else, so only the question tells whose word is missing.
        static Node Runs(float x) => AsOne(Friend("fox", x - 60, Pose.Run, .75f).AtIt(), Friend("snail", x + 110, Pose.Cheer, .9f));
        static IEnumerable<IPiece?> AtPlay() =>
            [Friend("rabbit", -600, Pose.Jump, .8f).AtIt(), Friend("fox", -190, Pose.Kick, .85f).AtIt(), Pic("⚽", -370, -290, 150), Friend("panda", 250, Pose.Clap, .85f), Pic("🎶", 440, 220, 180)];
        static IEnumerable<IPiece?> OnTheHill() => [Runs(-560), Carrying("mouse", 1, x: -60), Pic("🪨", -60, 170, 330), Friend("rabbit", 310, Pose.Jump, .75f).AtIt()];

        (string Line, string Others, Place Place, Node Then)[] pages =
        [
            (Words[0].Question, "kick, clap", Place.Playground, Friend("rabbit", 0, Pose.Jump, .38f, -95).AtIt().Feels(Feeling.Happy)),
            (Words[1].Question, "clap, jump", Place.SchoolYard, AsOne(Friend("fox", 40, Pose.Kick, .5f, -120).AtIt(), Pic("⚽", -90, -60, 80).Moves(-400, 500, .3f, .9f))),
            (Words[2].Question, "jump, kick", Place.Theatre, Clapping("panda", 0, .1f, .5f, y: -120)),
            ("Fox and the snail are running. It's a …?", "strong, jump", Place.Park,
                AsOne(Pill("pole", 66, -25, 8, 190, "#8A93A6"), Pic("🏁", 130, 40, 140), Friend("fox", -90, Pose.Run, .36f, -120).AtIt(), Friend("snail", -30, Pose.Cheer, .5f, -120).Moves(60, -120, .2f, 1))),
            (Words[4].Question, "jump, race", Place.Mountains, AsOne(Carrying("mouse", .42f, -120), Pic("🪨", 0, 120, 190).Bobs(0, 60, .1f).Bobs(0, 60, .8f))),
        ];
        return MissingWords.Ask(new NamedHere(), Place.Playground, [.. pages.Select((page, i) => new MissingWord(page.Line, Words[i].Text, page.Others, Words[i].Sentence, page.Place,
            found => found ? [new Node("near") { Position = new(-150, -59), Scale = new(2.3f), With = { page.Then } }] : i < 3 ? AtPlay() : OnTheHill()))]);
    }
}
