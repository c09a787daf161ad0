/*
 * Builds two scenes of the lesson as trees of nodes. V5 tells a picture story in four pages and
 * then asks four questions with three cards each, all handed to PagesWithQuestions. V6 shows three
 * pages about a letter and then an exercise in which six word cards go onto a paper. Where an
 * answer changes a figure, Gone takes the old node off and a new one stands in its place, so such
 * a node is kept in a variable and used twice. Beside, OnPage and the card sizes serve V8 as well.
 */
using static Kestova.Camps.CloseUps;
using static Kestova.Camps.Post;

namespace Kestova.Camps;

// Everything goes where it belongs: onto the counter, into the sea, and into the postbox.
public sealed partial class C6_L21
{
    /// <summary>
    /// In each question the answer must be spelled like one of its three card names, as "stamp" is
    /// among pen, stamp and paper. In the last question the names are whole sentences with null for
    /// a picture.
    /// </summary>
    public Node V5()
    {
        // The default y of -430 is the ground the mouse stands on. The last question passes -290
        // and a size of .85 instead, which sets it in the life ring at x 370.
        static Node Mouse(float x, Pose pose, float size = 1.2f, float y = -430) => Friend("mouse", x, pose, size, y);
        const string bottle = "letter in a bottle";
        // He swims, half under water.
        static Node Swims(float x, float size, params IEnumerable<IPiece?> before) => AsOne([Pic(Whale, x, -60, size).Bobs(0, 25, .3f, .8f), .. before, Flat("wave", 0, -440, 1960, 460, "#3FA3E8", 0)]);
        // The column is centred 40 below y and 230 high, so it ends at y + 75, just above the
        // middle of the two splashes at y + 60. Swims puts the jet between whale and wave, so its
        // x has to follow the whale's: 400 for a whale at 430, -260 for one at -280.
        static Node Jet(float x, float y) => AsOne(Box(x, y - 40, 60, 230, 30, "#BFE6FF", "#7CC8F5"), Pic("💦", x - 90, y + 60, 230), Pic("💦", x + 90, y + 60, 230).Mirrored());
        var part = new C6_L21_V5();
        // It floats in the sea until its owner comes.
        var thrown = Pic(bottle, -170, -230, 460);
        // The first question needs the same thrown node on its page and in Gone, so it is built
        // before this call. The bottle that follows starts at the same -170, -230 with the same
        // size of 460, and so the one on the page seems to fly off.
        var scene = PagesWithQuestions.Of(part,
        [
            ("mouse", "Dear Nobody, how are you?", View(Place.Beach, 1.7f, 200, 40, Mouse(-330, Pose.Write, 1.5f), Pic("🏖️", 520, -150, 620).Floating())),
            ("mouse", "I have no stamp, but I have the sea!", View(Place.Beach, 1.4f, -200, Mouse(-560, Pose.Wave, 1.5f).FacingRight(), Pic(bottle, -330, 60, 380).Moves(120, 340, .2f, .6f).Moves(620, -20, .8f, .6f).Turns(200, .2f, 1.2f))),
            (Whale, "Hic! What's that?", View(Place.Sea, 1.3f, 0, 60, Swims(130, 1100), Pic(bottle, -620, -170, 330).Turns(25, .3f, .3f).Turns(-25, .8f, .3f))),
            (Whale, "Whoosh!", View(Place.Sea, 1.3f, 200, 60, Swims(430, 760, Jet(400, 260)), Pic(bottle, 400, 330, 260).Moves(-60, 430, .2f, .5f).Moves(-660, 60, .7f, .6f).Turns(-360, .2f, 1.1f))),
        ],
            View(Place.Beach, Mood.Evening, 1.4f, 0, 40, Mouse(-430, Pose.Dance, 1.4f), Pic(Whale, 420, -80, 700).Bobs(0, 30, .3f, .8f), Oval(480, -400, 1200, 360, "#6CC9F2", "#3FA3E8"), new Confetti()),
            new("I'm sending a letter without … what?", View(Place.Beach, 1.5f, 200, Mouse(-620, Pose.Point, 1.5f).FacingRight(), thrown),
                [("pen", "🖊️"), ("stamp", PictureOf("stamp")), ("paper", "📄")],
                "stamp", "Right. The sea doesn't want any money.", "I have a pen and paper. I have no stamp!",
                [Gone(thrown), Pic(bottle, -170, -230, 460).Moves(130, 380, .1f, .5f).Moves(510, -30, .6f, .5f).Turns(200, .1f, 1).Grows(.7f, .1f, 1), Pic("💦", 510, 100, 200).Comes(1.1f)],
                [(210, -240, 330), (500, -240, 330), (790, -240, 330)]),
            new("My postman is very big, and he lives in the sea. Who is it?", View(Place.Sea, 1.4f, -200, 60, Flat("wave", 0, -440, 1960, 460, "#3FA3E8", 0), Pic(bottle, -480, -60, 460).Turns(20, .2f, 1)),
                [("crab", "🦀"), ("whale", Whale), ("octopus", "🐙")],
                "whale", "Yes, a very wet one.", "No, it's the whale!",
                // The cards stand before the sea, so it only rises where he is.
                [Pic(Whale, -200, -60, 760).Bobs(0, 25, .3f, .8f), Oval(-200, -370, 1240, 330, "#6CC9F2", "#3FA3E8"), Pic("peaked-cap", -300, 225, 330)]),
            new("It has a tail and no legs. What comes back with the bottle?", View(Place.Beach, 1.7f, 0, 40, Pic(bottle, -580, -150, 640)),
                [("crab", "🦀"), ("octopus", "🐙"), ("fish", "🐟")],
                "fish", "Seven little fish, and their mum!", "No, that has no tail. Fish have tails!",
                // They leap out of the sea and over the bottle, one behind the other.
                [.. Enumerable.Range(0, 7).Select(i => Pic("🐟", 60 - i * 140, 350 - (i - 3) * (i - 3) * 36, 190).Turned(60 - i * 20).Comes(.1f + i * .1f)), Pic("💦", 60, -110, 170)],
                [(210, -200, 320), (490, -200, 320), (770, -200, 320)]),
            new("The whale is much better now. What does its letter say?", View(Place.Sea, 1.4f, -200, 60, Swims(-280, 720, Jet(-260, 190)), Panel("letter", -250, 380, 600, 240, "#FFFBF0").Turned(-4), Pic("🛟", 370, -270, 420), Mouse(370, Pose.PointUp, .85f, -290)),
                [("I'm fine, hic!", null), ("Happy New Year!", null), ("Come to my party!", null)],
                "I'm fine, hic!", "Fine? Poor whale! Drink some water.", "Look, there's a \"hic\" in it!",
                [Text("I'm fine, hic!", 92, -250, 380, 580, weight: 800).Turned(-4)]))
            .Speaks(Whale, with: "bear");
        // The talks are read from part only after PagesWithQuestions.Of has had it, since part was
        // new and bare before that call.
        foreach (var talk in part.talks) talk.keepPlaying = true;
        return scene;
    }

    // Three of the cards stand beside a page.
    static Vector2 Beside(int card) => new(770, 235 - card % 3 * 285);

    /// <summary>
    /// Beside sets the cards 285 apart, so a height of 268 leaves a gap of 17 between them. A
    /// taller card needs a wider step there, and V8's trolley is measured to fit, too.
    /// </summary>
    const float CardWidth = 310, CardHeight = 268;

    // What a card brings to a page is placed as on any other.
    static Node OnPage(float x, float y, params IEnumerable<IPiece?> then) => Group("then", -x, -y, 0, 0, then);

    /// <summary>
    /// A step's Name ties its parts together: it is the card's identifier, the first half of the
    /// problem's answer and the name of the piece that appears on the paper. The three must stay
    /// equal.
    /// </summary>
    public Node V6()
    {
        // The middle of the paper. The group stands here and OnPage takes the same amount off
        // again, so both must use these two values.
        const float x = -190, y = 40;
        // Both are on a page and also in that step's Gone, which has to get the very node that is
        // shown. A second call to Pip would make another one.
        Node sender = Pip(-480, Pose.Hold, 1.35f, holds: "✉️"), last = Pip(440, Pose.Jump, .9f, -300);
        (string Name, Sprite Picture, string Line, string Reply, Node Seen, Node[] Then)[] steps =
        [
            ("envelope", "✉️", "Pip's letter is ready. What does she put it in?", "It fits, but the leaf tickles.",
                View(Place.Bedroom, 1.7f, 200, 40, Pip(-640, Pose.Hold, 1.2f, -330, "📄"), NearTable(-150, "#FFB3C7"), Letter(60, 20, 800, Pic("🍃", 230, 40, 250))),
                [Pic(Post.Envelope, 60, -20, 960).Comes(.1f)]),
            ("stamp", Post.Stamp, "Top corner, on the right! What's missing?", "A flower for the postman.",
                View(Place.Bedroom, 1.8f, -200, 40, Pip(-650, Pose.Think, 1.4f), Pic(Post.Envelope, 40, -100, 960)),
                [Pic(Post.Stamp, 355, 42, 240).Comes(.1f)]),
            ("scales", Post.Scales, "How heavy is the letter? Where does she put it?", "Twenty grams! The kiss is very light.",
                Office(1.7f, 200, TheClerk(-480, Pose.Hold, 1.1f, -470, "✉️"), Desk(-1000, -190)),
                [OnScales(null, "20 g", 130, -180, 600).Comes(.1f), Pic("✉️", 130, 430, 330).Moves(130, 220, .3f, .5f)]),
            ("queue", Post.Queue, "Pip is last! What is she standing in?", "<by=pip>A queue! I can see more from up here.",
                View(Place.Street, 1.7f, 0, 40, last, Friend("fox", 190, Pose.Stand, 1, -330).Feels(Feeling.Bored), Friend("owl", -60, Pose.Stand, 1.1f, -360), Friend("panda", -340, Pose.Stand, 1.25f, -395).Feels(Feeling.Tired), Bear(-660, Pose.Think, 1.45f)),
                [Gone(last), Pip(-60, Pose.Cheer, .75f, 130)]),
            ("postcard", Post.Postcard, "There's only room for \"It's sunny!\" What is Pip writing?", "<by=pip>It's sunny! Love, Pip.",
                View(Place.Beach, 1.5f, -200, 40, Pip(-560, Pose.Write, 1.3f), Pic("☀️", 260, 230, 420)),
                [Box(60, 20, 900, 620, 16, Color.White, "#F1ECDD").Comes(.1f), Photo(View(Place.Beach, 1.4f, -200, 40, Pic("☀️", 0, 200, 460)), 60, 20, 830).Comes(.1f)]),
            ("send", Send, "Everything is ready. What do we do now?", "Plop! It's in the box.",
                View(Place.Street, Mood.Evening, 1.5f, 200, 40, Pic(Postbox, 260, -80, 760).Floating(), sender),
                [Gone(sender), Pip(-480, Pose.Cheer, 1.35f), Pic("✉️", -300, 60, 330).Moves(230, 130, .2f, .8f).Leaves(1.1f), Pic("❤️", 260, 380, 190).Comes(1.1f)]),
        ];
        // An answer reads "envelope,paper": the card's name, then the name of the group it is
        // dropped on. Renaming the group below means changing this string.
        var part = new C6_L21_V6 { dragMode = ITemDragDropMode.SlotMultiItem, problems = [.. steps.Select(s => Ask(s.Line, $"{s.Name},paper"))] };
        // A letter goes into a postbox, too, so that isn't among the first three.
        int[] dealt = [0, 1, 2, 5, 4, 3];
        // The identifiers follow the dealt order, but the replies follow the order of the
        // questions. Entry 3 therefore joins the card "send" with the reply to the fourth
        // question, the one about the queue.
        part.dragItems = [.. dealt.Select(i => steps[i]).Zip(steps, (card, asked) => new Card { _identifier = card.Name, _rightdescription = asked.Reply, _rightaudio = Spoken(asked.Reply) })];
        // Same dealt order as dragItems, so that an index means the same card in both lists. The
        // limit of 8 is the length of the longest names, "envelope" and "postcard".
        part.dragItemList = [.. dealt.Select(i => steps[i]).Select(s => DragCard(s.Name, CardWidth, CardHeight, longest: 8).With(new C6_L21_V6_Select()))];
        // Only the first page is there from the start; the others wait in Later.
        part.img = [.. steps.Select((s, i) => i == 0 ? s.Seen : Later(s.Seen))];
        // Each step's pieces wait under the card's name. OnPage shifts them by 190, -40, so the
        // envelope written as 60, -20 lies at 250, -60 within the group and at 60, -20 in the
        // scene, just like the things on the page.
        var paper = Group("paper", x, y, 1500, 800, [new Shape { Color = Color.Clear }, .. steps.Select(s => Later(s.Name, OnPage(x, y, s.Then)))]);
        PlacesFor(part, paper);
        part.textPanel = paper;
        // Six cards share three places: card 3 gets the same home as card 0, at 770, 235. That
        // works because FewAtOnce is told to show three.
        Node[] homes = [.. part.dragItemList.Select((card, i) => Home(card, Beside(i).X, Beside(i).Y))];
        var papers = Group("papers", 0, 0, 0, 0, [FewAtOnce.Of(part.dragItemList, homes, 3), .. homes]);
        // The pages in img go into the scene as the same nodes that part holds. The backdrop comes
        // first and the cards last.
        var exercise = Later(Scene(part, [new Backdrop(Place.Classroom), .. part.img, paper, papers]));
        var tale = new C6_L21_V6_main { isQuiz = true };
        // Each call makes its own owl and envelope, so every page has a full set. The stamp comes
        // in on the second page and is simply there on the third.
        static Node Shown(params IEnumerable<IPiece?> on) => View(Place.Classroom, 1.7f, 200, 40, [Friend("owl", -700, Pose.Point, 1.2f, -430).FacingRight(), Pic(Post.Envelope, 170, 40, 1120), .. on]).Bare();
        (string Line, Node Page)[] told =
        [
            ("This is Pip's letter.", Shown()),
            ("In the corner there is a flower.", Shown(Pic(Post.Stamp, 525, 195, 280).Comes(.4f))),
            ("In the middle there are three lines.", Shown(Pic(Post.Stamp, 525, 195, 280), Oval(70, 10, 860, 400, "#FFF1A838").Comes(.4f))),
        ];
        tale.frames = [.. told.Select(t => new FrameModel { contentList = [t.Line], clipList = [Spoken(t.Line)] })];
        // There are three frames but four pages: the exercise is the extra one at the end, after
        // the last line is told.
        return Scene(tale, [.. told.Select(t => t.Page), exercise]);
    }
}
