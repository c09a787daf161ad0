/*
 * Sets up a catching game: six things drift in the wind, and each sentence names which of three
 * catchers gets which thing. V2 fills a C3_L08_V2 part with cards, their nodes and the questions,
 * builds a close-up page for each thing, and lays everything out in one Scene. Plain names hold it
 * together: a thing's name is its card's identifier, its node's name, the key of its close-up and
 * the second half of an answer, while the first half is the name of a Catcher.
 */
namespace Kestova.Camps;

// High above the castle's walls in the evening wind, and below them afterwards.
public sealed partial class C3_L08
{
    // The wind still has everything, and takes it round the towers.
    public Node V2()
    {
        (string Name, Sprite Picture)[] things = [("crown", PictureOf("crown")), ("book", "📕"), ("ring", PictureOf("ring")), ("hat", "🎩"), ("wand", PictureOf("wand")), ("shoe", "👠")];
        (string Who, string What)[] catches =
        [
            ("dragon", "crown"),
            ("cat", "hat"),
            ("princess", "ring"),
            ("dragon", "wand"),
            ("princess", "shoe"),
            ("cat", "book"),
        ];
        // Cards and their nodes both come from things, so they have the same order, while the
        // questions follow catches. The first one becomes "The dragon can catch the crown!" with
        // the answer "dragon,crown".
        var part = new C3_L08_V2
        {
            cards = [.. things.Select(t => new Card { _identifier = t.Name })],
            cardTransList = [.. things.Select((t, i) => Findable(t.Name, t.Picture, 0, 0, 315, Flying(t.Picture.Name, i)))],
            problems = [.. catches.Select(c => Ask($"The {c.Who} can catch the {c.What}!", $"{c.Who},{c.What}"))],
        };
        // What has been caught is seen from near, and is never quite what was hoped for.
        static Node Closely(Backdrop place, params IEnumerable<IPiece?> seen) => View(place, 1.7f, 0, 60, seen).Leaves(2.4f);
        // The fall takes .25 from a height of 700, and the bounce is set to .25 too, so that it
        // sounds on landing.
        static Node Falls(Sprite thing, float x, float y, float size) => Pic(thing, x, 700, size).Moves(x, y, 0, .25f).Sounds("fx:bounce", .25f);
        // There must be a page for each name in things, spelled alike, for the lookup below throws
        // on a missing key. Closely makes its pages leave at 2.4; the ring's page is not built by
        // it and so gets its own Leaves.
        Dictionary<string, Node> seen = new()
        {
            ["crown"] = Closely(new(Place.Mountains, Mood.Evening), Friend(TheDragon, 0, Pose.Cheer, 1.9f, -560, wears: Crown).Feels(Feeling.Laughs)),
            ["wand"] = Closely(new(Place.Castle, Mood.Night),
                Friend(TheDragon, -430, Pose.Stand, 1.5f, -460).FacingRight().Feels(Feeling.Surprised),
                Pic(Wand, 60, 60, 460).Wobbles(14, .1f, .25f),
                AsOne(SideBySide(2, 330).Select((x, i) => Friend("🐇", 580 + x, Pose.Jump, 1, -330 + i * 90).Appears(.4f + i * .3f).Sounds("fx:pop", .4f + i * .3f)))),
            ["ring"] = OnHerFinger(new(Place.Castle, Mood.Evening)).Leaves(2.4f),
            ["shoe"] = Closely(new(Place.Garden), Princess(0, Pose.Shrug, 1.6f, crowned: false, y: -700).Feels(Feeling.Surprised), Falls("👠", 0, 260, 430)),
            ["hat"] = Closely(new(Place.Castle), Friend("🐈", 0, Pose.Sit, 1.8f, -460), Falls("🎩", 0, 190, 780)),
            ["book"] = Closely(new(Place.River, Mood.Evening), Friend("🐈", -60, Pose.Sit, 1.8f, -460).Looks(0, -8), Pic("📕", -60, -230, 430), Pic("🐟", 560, 230, 330).Comes(.4f)),
        };
        // The page hung on the card's "right" node is the very node that goes into the scene at
        // the end, not a copy.
        foreach (var thing in part.cardTransList) thing["right"].Add(new ComesAlive { Does = seen[thing.Name] });
        foreach (var page in seen.Values) page.Touchable = false;
        Node Catcher(string name, float x, Node who, params IEnumerable<Node> has) => Group(name, x, -45, 380, 420,
            new Shape { Color = Color.Clear },
            RightMark(380, 420),
            who,
            Group("has", 0, 0, 0, 0, has.Select(Later)),
            WrongSign(200)).Calls(part.OnCatchPanelClick).Sized(1.15f);
        // What nobody has caught yet comes past again.
        float[] falls = [-470, 540, -140, 200, -470, 540];
        // A place is needed in falls for each thing. Things 0 and 4 share the spot (-470, 350),
        // and 1 and 5 share (540, 320), so the crown and the wand would cover each other if they
        // flew together.
        Node[] inTheAir = [.. part.cardTransList.Select((thing, i) => Group($"{thing.Name} in the air", falls[i], 350 - i % 2 * 30, 0, 0, thing))];
        return On(Place.Mountains, Scene(part,
        [
            // It blows by day and by night.
            WithEachQuestion(new (Place Place, Mood Hour, Color Light)[]
            {
                (Place.Hills, Mood.Day, "#FFFFFF"), (Place.River, Mood.Day, "#FFFFFF"), (Place.Mountains, Mood.Evening, "#FFD9DC"),
                (Place.Beach, Mood.Evening, "#FFC4C0"), (Place.Forest, Mood.Night, moonlight), (Place.Mountains, Mood.Night, moonlight),
            }.Select(now => AsOne(Landscape(new(now.Place, now.Hour), 1.5f, 0, 200), Near("castle", 0, -210, 2600).Lit(now.Light)))),
            Catcher("dragon", -700, Friend(TheDragon, 0, Pose.Wave, .85f, -195).FacingRight(), Caught("crown", PictureOf("crown"), 0, 206, 155), Caught("wand", PictureOf("wand"), 131, 59, 155)),
            Catcher("princess", 20, Princess(0, Pose.Cheer, .8f, crowned: false, y: -230), Caught("ring", PictureOf("ring"), -136, 50, 110), Caught("shoe", "👠", 140, 60, 140)),
            Catcher("cat", 720, Friend("🐈", 0, Pose.Sit, .95f, -195), Caught("hat", "🎩", 0, 168, 155), Caught("book", "📕", 16, -92, 145)),
            FewAtOnce.Of(part.cardTransList, inTheAir),
            .. inTheAir,
            .. seen.Values.Select(Later),
        ]));

        // The name put on the picture is the thing's own, the same as in the answers.
        static Node Caught(string name, Sprite thing, float x, float y, float size) => Named(name, Pic(thing, x, y, size));

        // The track finds what it moves by the picture's name, not by the card's. With i the
        // rounds grow longer, from 3 for the first thing to 4.5 for the sixth, so that they don't
        // sway in step.
        static Animator Flying(string picture, int i) => new()
        {
            Motions = [new()
            {
                // The middle key lies at half the length, as 1.8 of 3.6 for i = 2, and the last
                // key repeats the first, so the loop closes without a jump.
                Name = "flies",
                Length = 3 + i * .3f,
                Loop = true,
                Tracks =
                [
                    Track.Of(picture, Moves.X, (0, -24), (1.5f + i * .15f, 24), (3 + i * .3f, -24)),
                    Track.Of(picture, Moves.Turn, (0, -14), (1.5f + i * .15f, 14), (3 + i * .3f, -14)),
                ],
            }],
        };
    }
}
