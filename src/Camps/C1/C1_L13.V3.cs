/*
 * Asks three questions that are answered with a nod, a shake of the head or a wave, and ends in a
 * dance of the same three movements. Each question page holds a picture at rest and two hidden
 * ones that lean to either side. The dance has one page and one looping motion for each verse,
 * tied together by the verse's name. V3 fills the part first, builds the scene from it, and
 * afterwards adds the animator and swaps the last clip for a tune.
 */
namespace Kestova.Camps;

// Heads and hands answer without words; then everybody dances that way.
public sealed partial class C1_L13
{
    const string Basket = "front of a balloon's basket";

    /// <summary>
    /// Cuts the basket out of the balloon as a sprite of its own, so that it can be laid over a
    /// passenger.
    /// </summary>
    [ModuleInitializer]
    internal static void PaintTheBasket() => Sprite.Paint(Basket, 1024, canvas =>
    {
        // Only the strip from 800 down to 1024 is kept. The balloon is still drawn at full size,
        // so both sprites fit exactly when they have the same place and size, as on Pip's page.
        canvas.ClipRect(new(0, 800, 1024, 1024));
        ((Sprite)"hot-air-balloon").Paint(canvas, new(0, 0, 1024, 1024));
    });

    public Node V3()
    {
        // The answers are in the order of the questions: cake, cat, Pip.
        var part = new C1_L13_V3
        {
            clipAnswers = [Spoken("Yes! Yes!", "bear"), Spoken("No! No!", "panda"), Spoken("Hello! Hello!", "pip")],
            voice = "fox",
        };
        // The fourth text belongs to the dance, and its clip is replaced by the tune further down.
        Tell(part, "Do you like cake? Nod your head!", "Are you a cat? Shake your head!", "Hello, Pip! Wave your hand!", "Nod your head");
        (string Name, Node Page, Moves Moves, float From, float To)[] verses =
        [
            ("Yes", View(Place.Party, Mood.Evening, 1.3f,
                Pic("🪩", -60, 400, 230),
                Friend("bear", -170, Pose.Stand, 1.6f, -640).Feels(Feeling.Happy),
                UpAndDown(-560, 120), UpAndDown(230, 120),
                Cow(620, Pose.Stand, 1.2f, -500)), Moves.ScaleY, 1, .92f),
            ("No", View(Place.Forest, Mood.Night, 1.3f,
                Pic("soft light", 120, 60, 1700),
                Friend("panda", 230, Pose.Refuse, 1.6f, -640),
                UpAndDown(230, 440).Turned(90),
                Cow(-560, Pose.Refuse, 1.2f, -500)), Moves.Turn, -8, 8),
            ("Hello", Page(Place.Sea, Mood.Evening,
                Friend("pip", -300, Pose.Wave, 1.9f, -600),
                Cow(450, Pose.Wave, 1.35f, -520)), Moves.Turn, -5, 5),
        ];
        // The dance comes hidden after the three questions. Inside it only the first verse is
        // visible, and the names given here are the ones in the animator's paths.
        var scene = Scene(part,
            Asked(new(Place.Kitchen, Mood.Evening) { Without = Furnishing.All }, side =>
            [
                Friend("bear", 180, side == 0 ? Pose.Stand : Pose.Clap, 1.7f, -670 - 35 * side).Feels(Feeling.Hungry),
                Plank(0, -430, 1960, 300),
                Pic("🎂", -480, side == 0 ? -70 : -40, 560),
            ]),
            Asked(new(Place.Jungle), side =>
            [
                AsOne(Friend("panda", 0, Pose.Stand, 1.75f, 0), Friend("🐈", 0, Pose.Sit, .85f, 975)).At(100, -940).Turned(6 * side),
                Pic("scenery/jungle leaves", -760, -330, 700),
            ]),
            Asked(new(Place.Mountains), side =>
            [
                Pic("scenery/cloud", -640, -180, 700),
                Pic("hot-air-balloon", 110, 500, 2100).Floating(),
                Friend("pip", 110, Pose.Wave, 1.2f, -360).Turned(5 * side),
                Pic(Basket, 110, 500, 2100),
                Pic("scenery/cloud", 760, -330, 800),
            ]),
            Later(Group("dance", 0, 0, World.Width, World.Height, verses.Select((verse, i) => i == 0 ? Named(verse.Name, verse.Page) : Later(verse.Name, verse.Page)))));
        // No motion is called "-", and the animator starts disabled, so the dance doesn't begin by
        // itself. Each motion shows its own page and hides the other two: "No" sets Yes to 0, No
        // to 1 and Hello to 0. It then turns the panda and Cow from -8 to 8 at .4 and back at .8,
        // so the loop closes without a jump. Only direct children with an Actor dance; arrows stay
        // still, and a friend wrapped in a group would too.
        scene.Add(new Animator
        {
            Enabled = false,
            First = "-",
            Motions = [.. verses.Select(verse => new Motion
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
        })]
        });
        // The space at the end of tune keeps the notes apart when it is repeated; end comes last
        // and needs none.
        const string tune = "C3+E4 E4 G4:2 C3+G4 E4 C4:2 G2+D4 D4 F4:2 G2+F4 D4 B3:2 ", end = "C3+E4 E4 G4:2 C3+C5 G4 E4:2 F2+F4 A4 G4 F4 C3+E4 D4 C3+C4:2";
        // An index can replace a clip but not add one, so Tell with its four texts has to come
        // first.
        part.clipList[3] = $"tune@marimba:{SpokenSong.Fit(28.5f, tune + tune + tune + end)}";
        return scene;
    }

    /// <summary>That way a head goes.</summary>
    static Node UpAndDown(float x, float y) => Group("way", x, y, 0, 0, Stroke("M 0 -130 V 130 M -50 -80 L 0 -135 L 50 -80 M -50 80 L 0 135 L 50 80", 30, "#FFE27A", "#FFB52E"));

    /// <summary>Three pictures: at rest, and two in which a friend answers, to one side and to the other.</summary>
    static Node Asked(Backdrop place, Func<int, IEnumerable<Node>> picture) => Page(place, new[] { 0, 1, -1 }.Select(side =>
    {
        // The picture is built anew for each side. With 35 * side the bear's y is -670 at rest,
        // -705 for 1 and -635 for -1, which makes the nod; the panda and Pip are turned by side
        // instead.
        var film = Group("picture", 0, 0, World.Width, World.Height, picture(side));
        return side == 0 ? film : Later(film);
    }));
}
