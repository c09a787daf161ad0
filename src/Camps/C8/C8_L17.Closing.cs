/*
 * Builds ten questions, each answered by dragging one of three bears onto a picture, which then
 * shows the outcome. V8 prepares everything beforehand as sequences with one entry per question,
 * all in the order of asked, so an entry added, dropped or moved in one must be changed alike in
 * the others. While it runs, C8_L17_V8 moves the bears and the picture to their places for the
 * question shown. Low frames the small scenes, OnATable puts a table into them, and LongBed serves
 * both a waiting scene and an answer.
 */
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Whose is it? All three stand there, and the bear who is brought to it shows what comes of it.
public sealed partial class C8_L17
{
    /// <summary>
    /// Page is what a question shows while it is open, and Then is what its picture turns into once
    /// the right bear is there. A row of waiting belongs to the question with the same index, and
    /// inside a row the bears stand in the order of the bears array.
    /// </summary>
    public Node V8()
    {
        // The picture to drop on is centred at this x, so what a Page draws at left lies inside
        // it. OnATable repeats the number for its table.
        const float left = -480;
        // Each name is at once the answer, the card's identifier and the key of the outcome to
        // show, so the three uses have to stay the same text.
        const string daddy = "Daddy Bear", mummy = "Mummy Bear", baby = "Baby Bear";
        (string Line, string Who, string Reply, Node Page, Node Then)[] asked =
        [
            ("Whose porridge was too hot?", daddy, "It was too hot, but he never waits.",
                OnATable(Place.Kitchen, Pic(Hot, left, 200, 560)),
                Low(Place.Kitchen, Daddy(-330, Pose.Mouth, 1.15f, -260).Feels(Feeling.Spicy), Pic("💨", -30, 330, 230).Floating().Comes(.3f), Pic(Hot, 380, 20, 560))),
            ("Whose bowl stood in the window?", mummy, "It was hers, and it was too cold.",
                Low(Place.LivingRoom, OpenWindow(left, 160, 640, 560, new(Place.Snow)), Pic(Cold, left, 60, 430).Floating()).Bare(Furnishing.Window),
                Low(Place.LivingRoom, OpenWindow(330, 160, 700, 560, new(Place.Snow)), Pic(Cold, 330, 60, 400).Floating(), Mummy(-330, Pose.Shoulders, 1.02f, -260).Trembles(.3f)).Bare(Furnishing.Window)),
            ("Somebody ate it all up! Who had no lunch?", baby, "Now his bowl is a hat.",
                OnATable(Place.Kitchen, Pic("plain-bowl", left, 60, 230)),
                Low(Place.Kitchen, Baby(0, Pose.Shrug, 1.45f, -260).OnFace(Pic("plain-bowl", 0, 0, 0).Turned(180), -.36f, .85f))),
            ("Whose little chair broke?", baby, "He sits on a pumpkin now.",
                Low(Place.LivingRoom, Broken(left, 0, 620)),
                Low(Place.LivingRoom, Pic("🎃", 0, -60, 520), Baby(0, Pose.Sit, 1.35f, -170).Floating())),
            ("Who sleeps in a bed as long as a bus?", daddy, "And his feet still stick out.",
                Low(Place.Bedroom, OpenWindow(left, 290, 620, 330, new(Place.Street), Pic("🚌", 0, -30, 420).Floating())).Bare(Furnishing.All | Furnishing.Window),
                Low(Place.Bedroom, LongBed(Daddy(-400, Pose.Stand, .88f, -215).Feels(Feeling.Asleep)).Sized(.95f).At(130, 0), Pic("💤", -60, 360, 230).Floating().Comes(.3f)).Bare()),
            ("Who came in first, and was too tall for the door?", daddy, "He hit his head. Bump!",
                Low(Place.Forest, Pic("scenery/open cottage", left, 130, 860), Pic("💥", left, 130, 230).Floating()),
                Low(Place.Forest, Pic("scenery/open cottage", 100, 275, 1500), Daddy(100, Pose.Head, 1.02f, -240), Pic("💫", 100, 430, 200).Floating().Comes(.3f))),
            ("She woke up in the smallest bed. Whose was it?", baby, "Good morning! Do you like my ducks?",
                Low(Place.Bedroom, InBabysBed(left, -260, 1.1f)).Bare(),
                Low(Place.Bedroom, InBabysBed(260, -260, 1.2f), Baby(-480, Pose.Cheer, 1.3f, -260), Pic("🦆", -230, -180, 230).Comes(.3f)).Bare()),
            ("Who cooked for everybody, with a bow on her head?", mummy, "She cooked it with her biggest spoon.",
                OnATable(Place.Kitchen, Pic("boiling-pot", left, 170, 520)),
                Low(Place.Kitchen, Mummy(0, Pose.Cook, 1.02f, -260), Pic("💨", 330, 300, 260).Floating().Comes(.3f))),
            ("Who mended the chair with his big hammer?", daddy, "Now it has five legs.",
                OnATable(Place.Garden, Pic("🔨", left, 110, 460)),
                Low(Place.Garden, Daddy(-300, Pose.Hold, 1.15f, -260, "🔨"), Pic(SmallChair, 300, 0, 520), Pic("stick", 320, -130, 260))),
            ("Who has a red bow on her hat, too?", mummy, "The bees love it.",
                OnATable(Place.Market, Pic("👒", left, 110, 480)),
                Low(Place.Market, Family(Friend("🐻", 0, Pose.Cheer, 1.02f, -260).Dressed("#FF8FB8", "#9B6BD6"), "mum").OnFace(Pic("👒", 0, 0, 0), -.6f, 1.15f),
                    Pic("🐝", 260, 330, 170).Floating().Moves(-260, 400, .1f, 1.5f), Pic("🐝", -330, 200, 150).Floating().Moves(300, 260, .1f, 1.5f))),
        ];
        // What they do while they wait tells whose it is.
        Node[][] waiting =
        [
            [Dad(Pose.Mouth).Feels(Feeling.Spicy), Mum(Pose.Eat, Porridge), Kid(Pose.Eat, Porridge)],
            [Dad(Pose.Eat, Porridge), Mum(Pose.Ears).Feels(Feeling.Scared).Trembles(.3f), Kid(Pose.Eat, Porridge)],
            [Dad(Pose.Hold, Porridge), Mum(Pose.Hold, Porridge), Kid(Pose.Beg).Feels(Feeling.Sad)],
            [Dad(Pose.Shrug), Mum(Pose.Shoulders).Feels(Feeling.Worried), Kid(Pose.Cry)],
            [Dad(Pose.WakeUp).Feels(Feeling.Tired).PutsOn("nightcap"), Mum(Pose.Read), Kid(Pose.Hold, "🧸")],
            [Dad(Pose.Head).Feels(Feeling.Surprised), Mum(Pose.Laugh), Kid(Pose.Clap)],
            [Dad(Pose.Hold, "☕"), Mum(Pose.Clap), Kid(Pose.Hold, "🦆").Feels(Feeling.Tired)],
            [Dad(Pose.Beg).Feels(Feeling.Hungry), Mum(Pose.Wave).Feels(Feeling.Proud), Kid(Pose.Beg).Feels(Feeling.Hungry)],
            [Dad(Pose.Wave).Feels(Feeling.Proud).PutsOn("hard hat"), Mum(Pose.Clap), Kid(Pose.Cheer)],
            [Dad(Pose.Shrug).PutsOn("🎩"), Mum(Pose.Head), Kid(Pose.Shrug).PutsOn("🧢")],
        ];
        // x is 0 because the pose sits in the middle of its card, and it is the card's parent that
        // TellQuestion moves. Scale and height are fixed for each bear here, so a change shifts
        // that bear in all ten rows.
        static Node Dad(Pose pose, Sprite? holds = null) => Daddy(0, pose, .98f, -257, holds);
        static Node Mum(Pose pose, Sprite? holds = null) => Mummy(0, pose, .92f, -232, holds);
        static Node Kid(Pose pose, Sprite? holds = null) => Baby(0, pose, 1.06f, -162, holds);
        var book = SentenceBook.Whole;
        // One size has to suit all ten lines. It is measured 60 narrower than the width the text
        // gets later, which leaves some room at the sides.
        var letters = OneSize(asked.Select(a => a.Line), SentenceBook.Widest - 60, SentenceBook.Letters);
        (string Name, float X, float Height)[] bears = [(daddy, 50, 580), (mummy, 440, 530), (baby, 790, 390)];
        // An answer pairs a card with its target: "Daddy Bear,picture" wants the card of that
        // identifier on the group named "picture" below. The replies follow the order of the
        // problems.
        var part = new C8_L17_V8
        {
            right_clip = Spoken(asked.Select(a => a.Reply)),
            problems = [.. asked.Select(a => Ask(a.Line, $"{a.Who},picture"))],
            dragItems = [.. bears.Select(b => new Card { _identifier = b.Name })],
            dragItemList = [.. bears.Select(b => DragCard(b.Name, 280, b.Height).With(RightMark(280, b.Height)))],
        };
        // Each bear has its own layer with one entry per question: the outcome where that bear is
        // the answer, otherwise an empty piece that keeps the count right. For the porridge that
        // was too hot only Daddy Bear's layer holds something. The offset (480, -120) cancels the
        // group's own (-480, 120), so outcomes are drawn in stage coordinates.
        var picture = Group("picture", left, 120, 900, 780,
        [
            new Shape { Color = Color.Clear },
            .. bears.Select(b => Later(b.Name, Group("then", -left, -120, World.Width, World.Height, WithEachQuestion(asked.Select(a => a.Who == b.Name ? book.Picture(a.Then) : AsOne())).Fill()))),
        ]);
        // TellQuestion reads places[Shown * pieces.Length + i], the bears first and then the
        // slots. With three bears and one slot, the third question starts at index 8.
        PlacesFor(part, picture);
        // Later layers lie over earlier ones: page, long bed, bears, picture, paper, text. The
        // long bed is found by the word "bus" in the question, so rewording that line would lose
        // it. Each home is centred at half its height minus 370: 580 gives -80 and 390 gives -175,
        // which puts every lower edge at -370, on one floor.
        return WithCounter(On(Place.LivingRoom, Scene(part,
            WithEachQuestion(asked.Select(a => book.Picture(a.Page))).Fill(),
            // The longest one stands behind all three of them.
            WithEachQuestion(asked.Select(a => a.Line.Contains("bus") ? LongBed().At(0, -60) : AsOne())),
            AsOne(part.dragItemList.Zip(bears, (bear, b) =>
            {
                // As high as it is, and no card around it.
                var home = Home(bear, b.X, b.Height / 2 - 370).AsThing();
                // Only the face turns invisible; the card stays and can still be dragged, and the
                // waiting poses go onto its back.
                bear["face"].Opacity = 0;
                bear["back"].Add(WithEachQuestion(waiting.Select(three => three[Array.IndexOf(bears, b)])));
                return home;
            })),
            picture,
            book.Paper(),
            WithEachQuestion(asked.Select(a => Text(a.Line, letters, 0, book.Line, SentenceBook.Widest, weight: 800))))), part,
            Page(new Backdrop(Place.Bedroom, Mood.Night),
                BigBed(0, Daddy(-390, Pose.Stand, .82f, -340).Feels(Feeling.Asleep), Mummy(-120, Pose.Stand, .78f, -330).Feels(Feeling.Asleep),
                    Goldilocks(140, Pose.Stand, .75f, -300).Feels(Feeling.Asleep), Baby(370, Pose.Stand, 1, -270).Feels(Feeling.Asleep)),
                Friend("mouse", -780, Pose.Shrug, 1.1f)).Bare())
            .Ends("mouse", "And who ate up my popcorn?");
    }

    /// <summary>
    /// The group lowers what is given by 100, so a thing written at y 160 stands at 60 in the view.
    /// </summary>
    static Node Low(Place place, params IEnumerable<IPiece?> with) => View(new(place), 1.3f, 0, 60, Group("there", 0, -100, 0, 0, with));

    /// <summary>
    /// The thing comes after the table and so lies in front of it. It brings its own x, which has
    /// to be near -480 to be above the table.
    /// </summary>
    static Node OnATable(Place place, Node thing) => Low(place, Pic("table", -480, -110, 720), thing.Floating());

    // It goes from one side of the room to the other. Pages keep what is wider than 1500 as it is, so it has two halves.
    static Node LongBed(Node? who = null) => AsOne(
        Box(-870, 10, 70, 520, 24, "#C98E5C", "#A9704A"),
        Box(-430, -190, 900, 130, 20, "#C98E5C", "#A9704A"),
        Box(430, -190, 900, 130, 20, "#C98E5C", "#A9704A"),
        Box(-420, -85, 900, 110, 40, Color.White, "#E3EAF7"),
        Box(420, -85, 900, 110, 40, Color.White, "#E3EAF7"),
        Box(-440, 0, 560, 190, 80, Color.White, "#E3EAF7"),
        who,
        Duvet(60, -135, 1480, 230, "#7FB8FF"),
        who is null ? null : AsOne(new[] { 750, 880 }.Select(x => AsOne(Oval(x, 10, 130, 200, "#9B6238", "#7A4A28"), Oval(x, -10, 70, 90, "#E9B98C", "#D49A6A")).Wobbles(5, .3f))));
}
