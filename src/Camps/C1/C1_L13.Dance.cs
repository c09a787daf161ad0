/*
 * Builds the scene for three questions answered by gestures and for a closing song with the same
 * gestures. V3 makes three pages with Asked, each holding three pictures that the part flips
 * through, and a fourth page with one stage per verse. While the song runs, the part plays motions
 * by name, and each motion shows its own stage, hides the others and moves the dancers on it.
 */
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Heads and hands answer without words; then everybody dances that way.
public sealed partial class C1_L13
{
    public Node V3()
    {
        // The part picks clipAnswers by section number, so the clips stand in the order of the
        // three questions.
        var part = new C1_L13_V3
        {
            clipAnswers = [Spoken("Yes! Yes!", "bear"), Spoken("No! No!", "panda"), Spoken("Hello! Hello!", "pip")],
            voice = "fox",
        };
        Tell(part, "Do you like cake? Nod your head!", "Are you a cat? Shake your head!", "Hello, Pip! Wave your hand!", "Nod your head");
        (string Name, Node Page, Moves Moves, float From, float To)[] verses =
        [
            ("Yes", Page(Place.Party,
                Friend("bear", -160, Pose.Stand, 1.7f, -690),
                Swing(250, 130, 0), Swing(-570, 130, 180),
                Cow(640, Pose.Stand, 1.15f, -440)), Moves.ScaleY, 1, .92f),
            ("No", Page(new Backdrop(Place.Forest, Mood.Night),
                Pic("soft light", 120, 60, 1700).Floating(),
                Friend("panda", 180, Pose.Stand, 1.7f, -690),
                Swing(-240, 110, 180), Swing(600, 110, 0),
                Cow(-640, Pose.Stand, 1.15f, -440)), Moves.Turn, -8, 8),
            ("Hello", Page(new Backdrop(Place.Sea, Mood.Evening),
                Friend("pip", -300, Pose.Wave, 1.9f, -600),
                Cow(450, Pose.Wave, 1.35f, -520)), Moves.Turn, -5, 5),
        ];
        // The order is fixed by the part: sections 0 to 2 run the answer films, and section 3
        // starts the song.
        var scene = Scene(part,
            Asked(new(Place.Kitchen, Mood.Evening) { Without = Furnishing.All }, side =>
            [
                Friend("bear", 180, side == 0 ? Pose.Stand : Pose.Clap, 1.7f, -670 - 35 * side).Feels(Feeling.Hungry),
                Plank(0, -430, 1960, 300),
                Pic("🎂", -480, side == 0 ? -70 : -40, 560),
            ]),
            Asked(new(Place.Jungle), side =>
            [
                AsOne(Friend("panda", 0, Pose.Stand, 1.75f, 0), Friend("🐈", 0, Pose.Sit, .85f, 975).Floating()).At(100, -940).Turned(6 * side),
                Pic("scenery/jungle leaves", -760, -330, 700).Floating(),
            ]),
            Asked(new(Place.Mountains), side =>
            [
                Pic("scenery/cloud", -640, -180, 700).Floating(),
                Cord("#B98A5A", 14, new(-190, -100), new(-260, 600)),
                Cord("#B98A5A", 14, new(410, -100), new(480, 600)),
                Friend("pip", 110, Pose.Wave, 1.5f, -330).Turned(5 * side).Floating(),
                Plank(110, -250, 700, 330, "#D9A066"),
                Box(110, -90, 760, 50, 25, "#B9773F"),
                Pic("scenery/cloud", 760, -330, 800).Floating(),
            ]),
            Later(Group("dance", 0, 0, World.Width, World.Height, verses.Select((verse, i) => i == 0 ? Named(verse.Name, verse.Page) : Later(verse.Name, verse.Page)))));
        // Disabled until the part reaches the song. The motion names must be those in the part's
        // lines, and the paths follow the group and verse names. A child counts as a dancer if it
        // has an Actor, so the Swing lines and the light stay still. Each movement ends on its
        // first value, so the loop of .8 closes without a jerk.
        scene.Add(new Animator { Enabled = false, First = "-", Motions = [.. verses.Select(verse => new Motion
        {
            Name = verse.Name,
            Length = .8f,
            Loop = true,
            Tracks =
            [
                .. verses.Select(other => Track.Of($"dance/{other.Name}", Moves.Shown, (0, other.Name == verse.Name ? 1 : 0))),
                .. verse.Page.Children.Where(child => child.Get<Actor>() is not null).Select(dancer =>
                    Track.Of($"dance/{verse.Name}/{dancer.Name}", verse.Moves, (0, verse.From), (.4f, verse.To), (.8f, verse.From))),
            ],
        })] });
        const string tune = "C3+E4 E4 G4:2 C3+G4 E4 C4:2 G2+D4 D4 F4:2 G2+F4 D4 B3:2 ", end = "C3+E4 E4 G4:2 C3+C5 G4 E4:2 F2+F4 A4 G4 F4 C3+E4 D4 C3+C4:2";
        // Replaces the spoken fourth line with the tune, from which the part also derives its sung
        // voices. The part's line times add up to 26.084 before the last line begins, which lies
        // within the 28.5 given here.
        part.clipList[3] = $"tune@marimba:{SpokenSong.Fit(28.5f, tune + tune + tune + end)}";
        return scene;
    }

    /// <summary>Lines beside a head that moves.</summary>
    static Node Swing(float x, float y, float turn) => AsOne(
        Stroke("M 0 110 Q 60 0 0 -110", 20, "#FFFFFF", "#FFD35C"),
        Stroke("M 50 150 Q 130 0 50 -150", 20, "#FFFFFF", "#FFD35C")).At(x, y).Turned(turn);

    /// <summary>Three pictures: at rest, and two in which a friend answers, to one side and to the other.</summary>
    static Node Asked(Backdrop place, Func<int, IEnumerable<Node>> picture) => Page(place, new[] { 0, 1, -1 }.Select(side =>
    {
        // Called with 0, 1 and -1 in that order, because the part shows child 0 at rest and flips
        // between children 1 and 2. Multiplied by side, a lean of 6 becomes 0, 6 and -6.
        var film = Group("picture", 0, 0, World.Width, World.Height, picture(side));
        return side == 0 ? film : Later(film);
    }));
}
