/*
 * Introduces the band on a stage and then asks who plays what. V3 first tells one page for each
 * player, then shows all friends and instruments together, and a friend and an instrument must be
 * tapped for each of five questions. The spots report to C2_L21_V3, which holds the answers and
 * shows the found friend playing once the pair is right.
 */
namespace Kestova.Camps;

// The band on a stage.
public sealed partial class C2_L21
{
    public Node V3()
    {
        // The first page is visible from the start, so one less than the band is left to bring in.
        var part = new C2_L21_V3 { introSectionCount = band.Length - 1 };
        // "fox" becomes "Fox". The name must not be empty, as who[0] would throw.
        static string Called(string who) => char.ToUpperInvariant(who[0]) + who[1..];
        string[] questions =
        [
            "Fox plays the guitar. Tap Fox, and tap the guitar.",
            "Mei plays the violin. Tap Mei and the violin.",
            "Who plays the trumpet? Tap the friend and the trumpet.",
            "Who plays the flute? Tap the friend and the flute.",
            "And the piano? Tap the friend and the piano.",
        ];
        // One pair for each question, in the same order. The words are the names of the spots
        // below, so a renamed spot needs a new answer here.
        part.answerList = ["fox,guitar", "mei,violin", "zarir,trumpet", "mouse,flute", "panda,piano"];
        Tell(part, [.. band.Select(b => $"{Called(b.Who)} plays the {b.Name}."), .. questions]);
        // These follow the order of band, as Tell speaks one sentence for each of them before the
        // questions.
        Node[] told = [RocksTheStage(), MouseApplauds(), ABirdSingsAlong(), HatsFly(), DancesOutOfABasket()];
        part.introTrans = Group("sections", 0, 0, World.Width, World.Height, told.Select((page, i) => i == 0 ? page : Later(page)));
        // Whoever is found goes on playing, and the instrument isn't on the floor any more.
        float[] row = [.. SideBySide(6, 300)];
        // Places in band, from left to right. With the gap for the drum, no instrument lies under
        // its own player: the third column is the drum's, and band[0] lies in the second.
        int[] order = [3, 0, 4, 1, 2];
        Node Player(string who, float x)
        {
            var size = who == "mouse" ? 1.1f : .95f;
            var found = Friend(who, x, Pose.Cheer, size, -130);
            // "plays" stays hidden when the friend is found and takes the place of the cheering
            // one only when CorrectedAnswer shows it.
            return Spot(who, x, 200, 290, 460, Friend(who, x, Pose.Wave, size, -130), found, Later("plays", AsOne(new Instead { of = found }, Plays(who, x, size, -130))));
        }
        part.excerciseTrans = Later(Group("exercise", 0, 0, World.Width, World.Height,
            Group("choices", 0, 0, World.Width, World.Height,
            [
                .. band.Select((b, i) => Player(b.Who, row[i]).Calls(part.buttonCallBack)),
                // Bear only listens, and nobody plays the drum.
                Spot("bear", row[5], 200, 290, 460, Friend("bear", row[5], Pose.Listen, .95f, -130)).Calls(part.buttonCallBack),
                Spot("drum", "🥁", row[2], -230, 270).Calls(part.buttonCallBack),
                .. order.Select((b, i) =>
                {
                    // Column 2 belongs to the drum, so i = 0, 1, 2, 3, 4 become columns 0, 1, 3,
                    // 4, 5.
                    var (x, y) = (row[i < 2 ? i : i + 1], -230);
                    // Once found, only a sparkle is left, and it goes at .9.
                    return Spot(band[b].Name, x, y, 290, 290, Pic(band[b].Picture, x, y, band[b].Name == "piano" ? 320 : 260), Pic("✨", x, y, 260).Comes(.1f).Leaves(.9f)).Calls(part.buttonCallBack);
                }),
            ])));
        return On(Place.Theatre, Scene(part, Box(0, -200, 2000, 170, 24, "#E0A06A", "#A9704A"), part.introTrans, part.excerciseTrans));
    }

    static Node RocksTheStage() => View(Place.Theatre, 1.3f, 0, 0,
        Plays("fox", -130, 1.6f, -620),
        Sign("guitar", 600, 230, 120).Comes(1),
        Note(-560, 260, .6f, 200));

    static Node MouseApplauds() => View(Place.Theatre, 1.5f, 260,
        Plays("panda", 160, 1.35f, -420),
        Friend("🐁", -330, Pose.Cheer, .9f, -420),
        Sign("piano", -540, 230, 120).Comes(1),
        Note(620, 300, .6f, 200));

    static Node ABirdSingsAlong() => View(Place.Theatre, 1.7f, -260, 0,
        Plays("mei", -260, 1.75f, -760),
        Bird("🐦", 560, -330, 1.1f, Pose.Cheer),
        Sign("violin", 560, 260, 120).Comes(1));

    // Bear's hat can't stay.
    static Node HatsFly() => View(Place.Theatre, 1.4f, 100,
        Plays("zarir", -480, 1.5f, -560).FacingRight(),
        Friend("bear", 480, Pose.Head, 1.1f, -430).Feels(Feeling.Surprised),
        Pic("🎩", 480, 290, 260).Moves(760, 380, .3f, .9f).Turns(70, .3f, .9f),
        Pic("💨", 40, 60, 260).Mirrored().Comes(.3f),
        Sign("trumpet", 60, 330, 110).Comes(1));

    static Node DancesOutOfABasket() => View(Place.Theatre, 1.6f, 0, 0,
        Plays("mouse", 330, 2, -600),
        Friend("🐍", -430, Pose.Cheer, .95f, -170).FacingRight().Floating().Wobbles(8, .3f, .4f).Wobbles(8, 1.6f, .4f),
        Pic("🧺", -430, -240, 480),
        Sign("flute", -60, 330, 110).Comes(1));
}
