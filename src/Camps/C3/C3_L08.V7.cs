/*
 * Lets the child dress the princess by bringing five things to the right places on her. In V7 the
 * dress table drives it all: a row gives the thing, its place, what is said before and after, and
 * where both lie, and the rows' order is that of the questions. Looks, thank-you pages, lights and
 * furniture are matched to the rows by position only, so a new row needs an entry in each. When a
 * thing is brought, its page comes in its stead, and the look waits for that page.
 */
namespace Kestova.Camps;

// In the castle's hall: letters by candlelight, and a princess who dresses in the morning.
public sealed partial class C3_L08
{
    /// <summary>
    /// It fills the whole world, so it has to be the first piece of a page, or it would cover the
    /// rest. V1 and V8 use it too.
    /// </summary>
    static Node Hall(Color light) => Stretched("scenery/castle hall", 0, 0, World.Width, World.Height).Lit(light);

    public Node V7()
    {
        // The princess's own x, from which the places on her body are measured: the finger lies at
        // -430 - 211 = -641. It must stay a const, because Girl is static and has it as a default
        // value.
        const float x = -430;
        (string Thing, Sprite Picture, string Place, string Line, string Thanks, Vector2 At, Vector3 Lies)[] dress =
        [
            ("dress", "👗", "tummy", "First my dress, please.", "What a nice dress!", new(0, -149), new(30, 50, 620)),
            ("shoes", "red shoes", "feet", "Put the shoes on my feet.", "Now I can dance!", new(63, -322), new(310, -235, 310)),
            ("ring", PictureOf("ring"), "finger", "Put the ring on my finger.", "My ring! Thank you!", new(-211, 168), new(590, -190, 360)),
            ("wand", PictureOf("wand"), "hand", "Put the wand in my hand.", "One, two, three! Magic!", new(223, 180), new(510, 215, 400)),
            ("crown", PictureOf("crown"), "head", "Put the crown on my head.", "Now I'm a princess!", new(0, 368), new(800, 185, 290)),
        ];
        // Nobody asks for the hat.
        (string Thing, Sprite Picture, Vector3 Lies)[] things = [.. dress.Select(d => (d.Thing, d.Picture, d.Lies)), ("hat", "🎩", new(335, 162, 220))];
        // Six things can be dragged, but there are only five places and five questions: the hat is
        // a card like the others, yet no answer names it. An answer such as "ring,finger" joins
        // the identifiers of a card and a place, so all three must be spelled alike.
        var part = new C3_L08_V7
        {
            dragMode = ITemDragDropMode.DropDisable,
            dragItems = [.. things.Select(d => new Card
            {
                _identifier = d.Thing,
                _sprite = d.Picture,
                _wrongdescription = "Oh, not that! Listen again.",
                _wrongaudio = Spoken("Oh, not that! Listen again.", "mei"),
            })],
            dragItemList = [.. things.Select(d => DragCard(d.Thing, d.Lies.Z, d.Lies.Z, d.Picture).At(d.Lies.X, d.Lies.Y))],
            slotItems = [.. dress.Select(d => new Card
            {
                _identifier = d.Place,
                _rightdescription = d.Thanks,
                _rightaudio = Spoken(d.Thanks, "mei"),
            })],
            slotItemList = [.. dress.Select(d => Group(d.Place,
                x + d.At.X, d.At.Y, 160, d.Place == "feet" ? 90 : 150,
                new Shape { Color = Color.Clear },
                Pic("soft light", 0, 0, 260).Lit("#FFFFFF60")))],
            problems = [.. dress.Select(d => new Question
            {
                _questionText = d.Line,
                _questionAudio = Spoken(d.Line, "mei"),
                _answer = $"{d.Thing},{d.Place}",
            })],
        };
        Living.WithoutBacks(part.dragItemList);
        // Kept in a variable because the looks have to replace this very node. Look i stands in
        // for her and for the places up to its own: with i = 2 the dress, shoes and ring places
        // go, while hand and head are still there to be filled.
        var waking = Girl(0);
        // With each thing there is more of a princess.
        part._princessList = [.. dress.Select((_, i) => Later(Group($"look {i + 1}", 0, 0, 0, 0,
            AsOne(part.slotItemList[..(i + 1)].Append(waking).Select(gone => AsOne(new Instead { of = gone }))),
            Girl(i + 1),
            i >= 2 ? Pic(Ring, x - 205, 215, 230) : null,
            i >= 3 ? Pic(Wand, x + 320, 260, 320) : null,
            // It has seen the new crown through the window.
            i < 4 ? null : Wind(530, 270, 440).Comes(0))))];
        // The looks lie above the places in the scene, so they must not take the touches meant for
        // those still empty.
        foreach (var look in part._princessList) look.Touchable = false;
        // While she says thank you, one sees from near how it suits her.
        Node[] thanks =
        [
            InTheHall("#FFF3DF", 500, Girl(1, 0, Pose.Dance, 1.6f), Friend("mouse", -620, Pose.Clap, 1, -400)),
            InTheHall("#FFEBD2", -600, Girl(2, -230, Pose.Dance, 1.45f), Friend("🐸", 420, Pose.Dance, 1.15f, -380), Pic("🎶", 130, 330, 260).Comes(.1f)),
            InTheHall("#FFD0B0", 560, Girl(2, 120, Pose.PointUp, 1.7f, -700).Feels(Feeling.Happy), Pic(Ring, -104, 90, 270), Pic("✨", -320, 230, 210).Comes(.1f)),
            InTheHall("#E8A8C0", 0, Girl(3, -480, Pose.Cheer, 1.4f), Pic(Wand, -150, 290, 360),
                AsOne(SideBySide(3, 300).Select((at, i) => Friend("🐇", 420 + at, Pose.Jump, .95f, -380 + i % 2 * 230).Comes(i * .15f)))),
            InTheHall("#9C8FE0", -560, Girl(5, -60, Pose.Cheer, 1.7f, -700), Friend("🐈", 640, Pose.Stand, 1.3f, -400).Feels(Feeling.Sad)),
        ];
        // What is brought to her goes out of sight.
        foreach (var (thing, page) in part.dragItemList.Zip(thanks)) thing.Add(new Instead { of = page });
        // Look and page belong together by position. In the loop before, Zip ends with the fifth
        // page, so the hat, which is the sixth card, gets none.
        foreach (var (look, page) in part._princessList.Zip(thanks)) look.Add(new ComesAlive { Waits = page });
        // Later entries lie above earlier ones, so the cards stay over the princess and the
        // thank-you pages over everything. In the furniture, taken is the number of things already
        // brought: at 0 the rail and both boxes stand there, at 1 the mouse has replaced the rail,
        // at 2 the frog the first box, at 3 the second box is gone, and at 4 the rabbit comes.
        return On(Place.Castle, Scene(part,
        [
            // It takes her from the morning until the ball.
            WithEachQuestion(new Color[] { "#FFF3DF", "#FFEBD2", "#FFD0B0", "#E8A8C0", "#9C8FE0" }.Select(light => AsOne(Hall(light), Near("castle window", 30, 150, 720).Lit(light)))),
            Near("throne", 800, -10, 860),
            Friend("🐈", 800, Pose.Sit, .95f, -200),
            // What is empty is taken away, and somebody comes instead.
            WithEachQuestion(Enumerable.Range(0, dress.Length).Select(taken => AsOne(
                taken < 1 ? ClothesRail(30) : Friend("mouse", 40, Pose.Dance, 1.1f, -400),
                taken < 2 ? Box(340, -360, 300, 70, 34, "#FFD45C", "#C98A2B") : Friend("🐸", 310, Pose.Cheer, .66f, -380),
                taken < 3 ? Box(590, -360, 230, 70, 34, "#8E6BE8", "#6A48C4") : null,
                Plank(460, 50, 440, 40),
                taken < 4 ? null : Friend("🐇", 570, Pose.Jump, .9f, -400).Bobs(0, 130, .2f).Bobs(0, 130, 1)))),
            waking,
            .. part.slotItemList, .. part._princessList, .. part.dragItemList, .. thanks.Select(Later),
        ]));

        // Within V7 this name hides the InTheHall that V8 uses, which takes neither light nor
        // window.
        static Node InTheHall(Color light, float window, params IEnumerable<IPiece?> seen)
        {
            var page = AsOne([Hall(light), Near("castle window", window, 190, 1000).Lit(light), .. seen]);
            page.Touchable = false;
            return page;
        }

        // The number says how much she has on: above 0 the blue dress, above 1 the red shoes,
        // above 4 the crown. With 3 or 4 she looks the same as with 2, so ring and wand have to be
        // added as pictures by the caller.
        static Node Girl(int things, float at = x, Pose pose = Pose.Cheer, float size = 1.35f, float y = -360) => Friend(girl, at, pose, size, y, wears: things > 4 ? Crown : null)
            .Dressed(things > 0 ? "#4C8DF0" : "#FFF3F7", "#FFF3F7", shoes: things > 1 ? "#E5305F" : "#FFF3F7");

        // This x is the rail's own middle and not the princess's. The bar is 460 wide over posts
        // 400 apart, so it juts out by 30 on either side.
        static Node ClothesRail(float x) => AsOne(
            AsOne(SideBySide(2, 400).Select(side => Box(x + side, -30, 18, 620, 9, "#FFD45C", "#C98A2B"))),
            Box(x, 275, 460, 22, 11, "#FFE48A", "#D9962E"));
    }
}
