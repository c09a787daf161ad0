/*
 * Builds a painting quiz and the drag quiz that follows it. V8 keeps a table of four flags and
 * makes from it the questions, the backdrops and the pieces to tap, so these stay in the same
 * order. Taps on pots and flag pieces go to the C8_L13_V8 part, which also holds the brush and, as
 * nextquiz, the scene that Presents returns. Presents reads the counter positions from that part,
 * so it comes after the first scene is built. Plain strings join it all: a piece, card, ship or
 * page is found by the name that the answers use.
 */
namespace Kestova.Camps;

// First the flags are painted, and then each country gets back what was bought there.
public sealed partial class C8_L13
{
    /// <summary>
    /// The table comes first, because the part takes its problems from it. The pieces in turn need
    /// the part for their taps, so each row holds a function for them, and it is called only when
    /// the scene is put together. An answer lists colour and piece in turns:
    /// "red,middle,gold,bottom" is red on the middle stripe, then gold on the bottom one.
    /// </summary>
    public Node V8()
    {
        // Shared by several flags, and by Rabbit's clothes in the German picture. The Sun picture
        // on Panda's shirt has the same red written out again in Paint, so change both together.
        Color red = "#DD2438", gold = "#FFB81C";
        // The middle and size of the cloth. They are constants so that the static local functions
        // below can use them, which they could not do with ordinary locals.
        const float x = 205, y = 165, width = 840, height = 500;
        // Each colour word in the answers has to be in this list, since both the brush and the
        // pots are made from it. White is not here: the cloth is white from the start, and no
        // question asks for a white stripe.
        string[] paints = ["red", "blue", "green", "black", "gold"];
        (string Name, Question[] Questions, Func<C8_L13_V8, Node[]> Parts, Backdrop Country, string Painter, Node Done)[] flags =
        [
            ("Japan", [Ask("Japan: Dip the brush in red and paint the sun.", "red,circle", "The sun is red here.").Reply("Oh, Panda! Now you have a red sun, too.")],
                part => [Piece(part, "circle", 0, 0, 300, 300, red, 150)],
                new(Place.Mountains, Mood.Evening), "panda",
                Flies(new(Place.Mountains, Mood.Evening), Japan, Friend("panda", 430, Pose.Shrug, 1.5f, -430).Dressed("#FFFFFF", front: Sun).Feels(Feeling.Surprised))),
            ("France",
            [
                Ask("France: The left stripe is blue.", "blue,left", "The mast is on the left."),
                Ask("And the right one is red.", "red,right", "The middle stays white.").Reply("Fox painted his bread, too. Yuck!"),
            ], part => Stripes(part, false, Color.Blue, Color.White, red),
                new(Place.Street), "fox",
                Flies(new(Place.Street), France, Friend("fox", 230, Pose.Mouth, 1.4f, -430).Feels(Feeling.Yucky),
                    AsOne(new[] { "#3D7BFF", "#FFFFFF", "#E5484D" }.Select((c, i) => Pic(Dyed("🥖", c), 560 + i * 120, -200, 420))))),
            ("Italy", [Ask("Italy: Green on the left, red on the right!", "green,left,red,right", "The middle stays white.").Reply("Bear's lunch is green, white and red, too.")],
                part => Stripes(part, false, Color.Green, Color.White, red),
                new(Place.Market, Mood.Evening), "bear",
                Flies(new(Place.Market, Mood.Evening), Italy, Friend("bear", 430, Pose.Cheer, 1.4f, -400), Near("table", 430, -400, 1000),
                    AsOne(new[] { "🥦", "🥛", "🍅" }.Select((food, i) => Pic(food, 170 + i * 260, -70, 250))))),
            ("Germany",
            [
                Ask("Germany: First black, at the top.", "black,top", "Begin at the top."),
                Ask("Red in the middle, gold at the bottom!", "red,middle,gold,bottom", "Two stripes are still white.").Reply("Black, red and gold! Rabbit is a flag, too."),
            ], part => Stripes(part, true, "#2E3445", red, gold),
                new(Place.Forest, Mood.Snow), "rabbit",
                Flies(new(Place.Forest, Mood.Snow), Germany, Friend("rabbit", 430, Pose.Cheer, 1.4f, -430, wears: "🎩").Dressed(red, gold, shoes: gold))),
        ];
        // One big problem for each flag, with one or two questions in it: four problems and six
        // questions in all.
        var part = new C8_L13_V8 { bigProblems = [.. flags.Select(f => new C8_L13_V8_Problem { questions = f.Questions })], brush = Brush(paints) };
        // The views behind, the problems and the flag groups all follow the order of the table, so
        // a new row brings its own of each. The brush is put in last and so lies over the pots and
        // the cloth.
        var scene = WithCounter(On(Place.ShipDeck, Scene(part,
            WithEachQuestion(flags.Select(f => View(f.Country, 1.2f, 0, 40, Friend(f.Painter, -620, Pose.Point, 1.4f, -500).FacingRight()))),
            Group("pots", 0, -24, 0, 0, Pots(paints).Select(pot => pot.Calls(part.OnColorTapped))),
            Group("firstquiz", 0, 0, 0, 0, flags.Select((f, i) =>
            {
                // Mast, dark edge and white cloth go under the pieces. The mast is 36 wide with
                // its middle at -452, so it ends at -434, just clear of the dark edge, which
                // begins at -428. The picture called "done" waits until the flag is finished.
                var flag = Group(f.Name, 0, 0, 0, 0,
                    Group("cloth", x, y, 0, 0,
                    [
                        Flat("mast", -width / 2 - 32, -40, 36, height + 150, "#A9704A", 12),
                        Flat("cloth", 0, 0, width + 16, height + 16, Color.SoftInk.Fade(.35f), 20),
                        Flat("white", 0, 0, width, height, Color.White, 14),
                        .. f.Parts(part),
                    ]),
                    Later(Named("done", f.Done)));
                // Only the first flag is there at the start. The others wait for their turn.
                return i == 0 ? flag : Later(flag);
            })),
            part.brush)), part, View(Place.Beach, Mood.Night, 1.2f, 0, 40,
            [
                Cord(Color.White, 8, [new(-980, 440), new(-500, 395), new(0, 420), new(500, 395), new(980, 440)]),
                .. new[] { Japan, France, Italy, Germany }.Select((flag, i) => Pic(flag, -570 + i * 380, 310, 270).Bobs(0, 12, i * .3f)),
                Pic("soft light", -60, -160, 1500),
                Friend("grandma", -760, Pose.Wave, 1),
                .. new[] { ("fox", -440), ("mei", 360), ("bear", 700) }.Select((who, i) => AsOne(Friend(who.Item1, who.Item2, Pose.Stand, 1.1f).Feels(Feeling.Happy), Wrap(who.Item2, i))),
                Pic("campfire", 60, -250, 380), Friend("mouse", -150, Pose.Dance, .9f, -470), new Confetti(),
            ]))
            .Ends("mouse", "We sailed round the world, and now we're home!");
        part.wrongMaxCount = 2;
        // Presents reads countStartPos and counterTargetPos while it runs, so anything assigned to
        // them after this line doesn't reach the second quiz. The new scene takes the place of
        // "growing" among the children, which keeps it behind that node.
        scene.Add(part.nextquiz = Later(Presents(part)), scene["growing"].Index);
        return scene;

        // The finished flag flies in its country, and somebody there has got some of the paint.
        static Node Flies(Backdrop country, Sprite flag, params Node[] there) => View(country, 1.3f, 0, 60, [OnPole(flag, -380, 90, 820), .. there]);

        // Needs three colours, from top to bottom if the stripes lie and from left to right if
        // they stand. With fewer, the index runs out of range.
        static Node[] Stripes(C8_L13_V8 part, bool lie, params Color[] colours)
        {
            // The answers in the table use these names, so a new name here needs a new answer
            // there.
            string[] names = lie ? ["top", "middle", "bottom"] : ["left", "middle", "right"];
            // Lying stripes are 500 / 3, about 167 high, with their middles at 167, 0 and -167, as
            // up is positive. Standing ones are 280 wide, at -280, 0 and 280.
            return [.. names.Select((name, i) => lie
                ? Piece(part, name, 0, (1 - i) * height / 3, width, height / 3, colours[i], 0)
                : Piece(part, name, (i - 1) * width / 3, 0, width / 3, height, colours[i], 0))];
        }

        // The white shape with its thin border shows where to paint. The coloured one waits above
        // it under the name "right" and takes no touches itself. A radius of half the size makes a
        // disc, as with Japan's 300 and 150, and 0 leaves the corners square. The parameters hide
        // the constants of the same names in V8.
        static Node Piece(C8_L13_V8 part, string name, float x, float y, float width, float height, Color colour, float radius) => Group(name,
            x, y, width, height,
            new Shape { Color = Color.White, Radius = radius, Border = 4, BorderColor = Color.SoftInk.Fade(.4f) },
            Later("right", Group("", 0, 0, width, height, new Shape { Color = colour, Radius = radius, Touchable = false })),
            WrongSign(140)).Calls(part.OnFlagPartTapped);
    }

    // Two ships lie there with each question, and one of them takes what was bought in its country. Then one sees what became of it.
    static Node Presents(C8_L13_V8 flags)
    {
        (string Name, Sprite Picture, string Country, string Line, string Told, Node Page)[] things =
        [
            ("umbrella", "🌂", "Japan", "Panda bought an umbrella in Japan.", "There's room for all of us!",
                View(Place.Street, Mood.Rain, 1.3f, 0, 60,
                    [Pic("☂️", 0, 130, 1150).Floating(), .. new[] { "mouse", "fox", "panda", "pip",
                    "rabbit" }.Select((who, i) => Friend(who, -460 + i * 230, Pose.Stand, .95f, -430).Feels(Feeling.Happy))])),
            ("bread", "🥖", "France", "Fox bought bread in France.", "Breakfast for Fox? The birds got there first!",
                View(Place.Beach, 1.3f, 0, 60, Friend("fox", 420, Pose.Head, 1.4f, -430).Feels(Feeling.Surprised), Pic("🥖", -300, -230, 860).Turned(-45),
                    AsOne(SideBySide(3, 240).Select((x, i) => Pic("🐦", x - 300, 50, 320).Bobs(0, 30, i * .3f))))),
            ("pan", "frying-pan", "Italy", "Bear bought a pan in Italy.", "The pizza flew up, and down it came!",
                View(Place.Kitchen, Mood.Evening, 1.3f, 0, 60, Friend("bear", 0, Pose.Hold, 1.4f, -430, "frying-pan").Feels(Feeling.Surprised),
                    Pic("whole-pizza", 0, 700, 420).Moves(0, 250, .1f, .6f))),
            ("clock", "cuckoo-clock", "Germany", "Rabbit bought a clock in Germany.", "Cuckoo! It woke everybody up.",
                View(Place.Bedroom, Mood.Night, 1.2f, 0, 40, Pic("cuckoo-clock", -380, 90, 800).Floating().Wobbles(6, .1f).Wobbles(6, .9f),
                    Friend("rabbit", 380, Pose.Ears, 1.4f, -430).Feels(Feeling.Scared)).Bare()),
            ("croissant", "🥐", "France", "Owl bought a croissant in France.", "It looked like the moon, so she flew to it.",
                View(Place.Street, Mood.Night, 1.2f, 0, 40, Pic("🥐", 250, 150, 620).Shining(), Friend("owl", -700, Pose.Fly, 1.2f, -330).Moves(-330, -150, .1f, 1))),
            ("shoes", Dyed("👟", "#C9503F"), "Italy", "Snail bought shoes in Italy.", "She can't wear them, so she sleeps in one.",
                View(Place.Garden, Mood.Evening, 1.3f, 0, 60, Friend("snail", -60, size: 1.3f, y: 20).Feels(Feeling.Asleep).Floating(), Pic(Dyed("👟", "#C9503F"), 0, -130, 900),
                    Pic("💤", 330, 300, 220))),
        ];
        // This order gives the berths, by i % 2: Japan and Italy share the first, France and
        // Germany the second. Two countries that share one can't lie there together.
        string[] countries = ["Japan", "France", "Italy", "Germany"];
        // An answer is the name of a card and the name of a ship, such as "umbrella,Japan". The
        // same first name finds the page that is shown afterwards.
        var part = new C8_L13_V8_dragquiz
        {
            partType = Part.Type.quiz,
            wrongMaxCount = 1,
            countStartPos = flags.countStartPos,
            counterTargetPos = flags.counterTargetPos,
            problems = [.. things.Select(t => Ask(t.Line, $"{t.Name},{t.Country}").Reply(t.Told))],
        };
        // Three cards lie under each other on the left, at 270, 15 and -240.
        var cards = CardsToDrag(part, [.. things.Select(t => (t.Name, t.Picture))], 236, i => new(-790, 270 - i * 255), atOnce: 3);
        Node[] ships =
        [
            .. countries.Select((country, i) => Group(country, C8_L13_V8_dragquiz.Berths[i % 2].X, C8_L13_V8_dragquiz.Berths[i % 2].Y, 720, 760,
                new Shape { Color = Color.Clear },
                Boat(PictureOf(country), 0, -200, 720), Text(country, 84, 0, -215, 500, color: Color.White, weight: 800),
                RightMark(720, 760))),
        ];
        // The first two lie there before anything is asked.
        foreach (var ship in ships.Skip(2)) Later(ship);
        // The ships get into the scene only through part.slotItemList, so this has to come before
        // the list is read below.
        PlacesFor(part, ships);
        // From back to front: the waves hide the foot of the ships, the cards lie over the waves,
        // and the pages cover everything once they are shown.
        return Scene(part,
            Landscape(new(Place.Sea, Mood.Evening), 1.2f, 0, 40), Sea(Mood.Evening, -60),
            Group("ships", 0, 0, 0, 0, part.slotItemList),
            Waves(Mood.Evening, -390),
            cards,
            Group("pages", 0, 0, 0, 0, things.Select(t => Later(Named(t.Name, t.Page)))));
    }
}
