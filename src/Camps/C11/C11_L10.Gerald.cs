/*
 * Builds the pictures, questions and talks of a lesson on computer words such as screen, keyboard,
 * save and folder, as trees of nodes. The private helpers draw what comes back in several scenes,
 * such as the dragon, his chest and a lit computer, and the public methods put these into scenes
 * and hand them, with their sentences, to the page, talk or spelling builders. V5 gives its
 * replies to a C11_L10_V5, which speaks them after a right answer, and V9 goes on adding to its
 * quiz once that is built. The methods share no changing state: each call makes its nodes anew.
 */
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// A dragon lives in Pip's computer, and he doesn't always stay there.
public sealed partial class C11_L10
{
    // On a desk, seen from close by.
    static Node Desk(Place place, Mood hour, params IEnumerable<IPiece?> with) => View(place, 1.7f, hour, [TableEdge(-190), .. with]);

    // The printer's colours come to an end.
    static Node Pale(Node picture)
    {
        // The opacity is set on the one node that AsOne returns, so a picture made of several
        // parts can be passed in as well.
        var pale = AsOne(picture);
        // At .4 the dragon on the paper can still be made out, but he looks as if the ink had run
        // out. V3 lays him over a white box, so it is the paper that shows through.
        pale.Opacity = .4f;
        return pale;
    }

    // It lights up what is near.
    static Node Screened(float x, float y, float size, params IEnumerable<Node> shows)
    {
        // What is shown goes in as the computer's own children, so its places are counted from the
        // middle of the computer and not of the scene: in V3 the ice cream at 0, 0 sits in the
        // computer at 60, 130.
        var computer = Computer(x, y, size, lit, shows);
        // The light goes in at index 0, ahead of everything the computer already holds. Added at
        // the end, it would come after the pictures on the screen. It is nearly twice as wide as
        // the computer, 1.9 * 680 = 1292 for the one in V3, so that it reaches past the edges.
        computer.Add(Pic("soft light", 0, 0, 1.9f * size).Floating(), 0);
        return computer;
    }

    /// <summary>
    /// The arguments change places here: callers give x, y, size as they do for Pic, while Friend
    /// wants the pose after x and the height last. Size is a factor, such as .6 or 1.5, and not a
    /// width as in Pic, which is why Chest divides its own width by 1130 before it calls this.
    /// </summary>
    static Node Dragon(float x, float y, float size, Pose does = Pose.Cheer) => Friend("🐉", x, does, size, y);

    // Whoever is saved sleeps in it.
    static Node Chest(float x, float y, float size) => AsOne(Pic("open chest", x, y, size), Dragon(x, y + size * .3f, size / 1130, Pose.Stand).Feels(Feeling.Asleep).Meant());

    /// <summary>
    /// These nodes have names because each is needed twice: once in its scene and once as the "of"
    /// of an Instead, which must point at the very node that stands in the scene. A second
    /// Friend("fox", …) with the same numbers would be another node. The question about typing has
    /// no Instead, since nothing leaves its picture: a letter D and a clock are just added.
    /// </summary>
    public Node V3()
    {
        // They wait for what the word means.
        Node fox = Friend("fox", -560, Pose.Think, 1.45f, -480).FacingRight(), crumbs = Pic("🍞", -500, -60, 330), panda = Friend("panda", -560, Pose.Hold, 1.15f, -400, Gerald), clicks = Friend("fox", -640, Pose.Point, 1.2f, -400),
            pip = Friend("pip", -640, Pose.Wave, 1.2f, -400), photo = Pic("photo with eyes shut", -230, 260, 380).Floating(), folder = Pic("📁", -60, -130, 640).Floating().Wobbles(4, .2f).Wobbles(4, 1);
        // Each ToRead has the sentence with its word in brackets, two other words, a closing
        // sentence, the scene, and then what the answer changes in it. The bracketed word must not
        // be among the two others. Times have to fit together within a question: the photo's move
        // has .1 + .6 = .7, so it is in the bin before Leaves(.8) takes it away and the puff comes
        // at .8. The twelve dragons turn by i * 37 % 30 - 15, which gives -15, -8, -1 and so on,
        // and come .05 apart.
        return AskOnPages(Place.Room, "pip",
            ToRead("Mmm, ice cream! But it's only on the [screen].", "printer, folder", "Please don't lick the screen, Fox.",
                AtDesk(Place.Room, Mood.Day, [fox], Screened(60, 130, 680, Pic("🍦", 0, 0, 400))),
                new Instead { of = fox }, Friend("fox", -420, Pose.Mouth, 1.5f, -190).FacingRight().Feels(Feeling.Yummy)),
            ToRead("Don't eat bread over your [keyboard]!", "screen, save", "There are crumbs in my keyboard.",
                Desk(Place.Room, Mood.Evening, Pic("⌨️", -130, -170, 900).Floating(), crumbs),
                new Instead { of = crumbs }, Friend("mouse", -130, Pose.Eat, 1.5f, -150, "🍞"), Pic("🐜", -420, -140, 190).Floating().Comes(.4f), Pic("🐜", 190, -160, 190).Floating().Comes(.7f)),
            ToRead("Panda wants ten more of these. He needs the [printer].", "keyboard, click", "The printer has no more blue.",
                View(Place.Classroom, 1.5f, Mood.Day, Pic("🖨️", 60, -110, 560), panda),
                new Instead { of = panda }, Friend("panda", -560, Pose.Shrug, 1.15f, -400).Dressed(hands: "#3D9BFF").Feels(Feeling.Shy), Box(60, 250, 330, 390, 16, paper, "#E8EDF6"), Pale(Pic(Gerald, 60, 250, 380).Floating())),
            ToRead("Fox wants one more Gerald. He only has to [click].", "type, delete", "Click once, not a hundred times.",
                View(Place.Library, 1.5f, Mood.Day, Pic("🖱️", -90, -170, 460), clicks),
                new Instead { of = clicks }, AsOne(InRows(12, 4, 230, 250, -10, 130).Select((at, i) => Pic(Gerald, at.X, at.Y, 270).Turned(i * 37 % 30 - 15).Floating().Comes(.1f + i * .05f))), Friend("fox", -660, Pose.Head, 1.2f, -400).Feels(Feeling.Surprised)),
            ToRead("Snail is writing a letter. How fast can she [type]?", "click, folder", "Snail types one letter an hour.",
                Desk(Place.Room, Mood.Night, Screened(170, 130, 640), Pic("⌨️", 100, -300, 480).Floating(), Friend("snail", -480, Pose.Think, 1.6f, -300).FacingRight()),
                Text("D", 330, 170, 130, 300, weight: 800).Comes(.1f), Clock(3, 0, -620, 290, 260).Comes(.3f)),
            ToRead("Pip is going home. But first she must [save] Gerald.", "print, delete", "Save it before you go!",
                View(Place.Bedroom, 1.4f, Mood.Evening, Pic(Gerald, 130, 130, 330).Floating(), pip),
                new Instead { of = pip }, Friend("pip", -520, Pose.Hug, 1.2f, -400).FacingRight(), Chest(60, -150, 620).Comes(.1f)),
            ToRead("Where are all the dragons? Open the [folder]!", "keyboard, mouse", "The folder is called \"Dragons\".",
                View(Place.Classroom, 1.5f, Mood.Day, Friend("pip", -700, Pose.Point, 1.1f, -400), folder, Pic("💨", 190, 230, 230).Floating()),
                new Instead { of = folder }, Dragon(-330, -120, .6f).Comes(.3f), Dragon(-60, -90, .7f).Comes(.5f), Dragon(210, -120, .6f).Comes(.7f), Pic("📁", -60, -130, 640).Floating(), Text("Dragons", 96, -60, -160, 560, weight: 800)),
            ToRead("Oh no, my eyes are shut! Please [delete] it.", "save, type", "Delete the photo with my eyes shut!",
                View(Place.Room, 1.4f, Mood.Day, Pic("recycling-bin", -230, -170, 460), photo, Friend("mei", -720, Pose.Beg, 1.1f, -400).FacingRight()),
                new Instead { of = photo }, Pic("photo with eyes shut", -230, 260, 380).Floating().Moves(-230, 40, .1f, .6f).Grows(.4f, .1f, .6f).Leaves(.8f), Pic("💨", -230, 130, 260).Floating().Comes(.8f)));
    }

    /// <summary>
    /// The first view stands alone, and after it each entry ties a speaker, a sentence and a
    /// picture together. The speaker's string may carry a mood after the name, as in "pip proud".
    /// Pip's three letters stand at -520, -270 and -20 and come at .1, .6 and 1.1, so they appear
    /// one by one while he jumps. The two screens with large writing are laid out at 940 and 960
    /// and then shrunk by .76 to about 714 and 730, close to the 720 of the first screen.
    /// </summary>
    public Node V4() => TalkInPictures(
        View(Place.Room, 1.4f, Mood.Day, Dragon(-330, -400, 1.1f), Dragon(330, -400, 1.1f).Mirrored(), Friend("pip", 0, Pose.Cheer, 1, -400)),
        ("pip proud", "Look, a dragon! How do I save my picture?",
            AtDesk(Place.Room, Mood.Day, [Friend("pip", -500, Pose.Cheer, 1.6f, -480)], Screened(260, 150, 720, Pic("🐉", 0, 0, 440)))),
        (Robot, "First click here, then type a name.",
            Desk(Place.Room, Mood.Day, Screened(300, 150, 620, Pic("🐉", -60, 0, 330), Pill("button", 190, -120, 190, 90, Color.Green, Text("save", 54, 0, 0, 180, color: Color.White, weight: 800))), Pic("🖱️", 780, -260, 260), Friend(Robot, -520, Pose.Point, 1.4f, -190))),
        ("pip", "A, B, C …",
            View(Place.Room, 2, Mood.Day, Pic("⌨️", 0, -230, 1300).Floating(), Friend("pip", 250, Pose.Jump, 1.15f, -90).Moves(390, -90, .3f, 2), AsOne(new[] { "A", "B", "C" }.Select((letter, i) => Text(letter, 220, -520 + i * 250, 230, 220, weight: 800).Comes(.1f + i * .5f))))),
        ($"{Robot} surprised", "That isn't a name. That's the alphabet!",
            AtDesk(Place.Room, Mood.Day, [Friend(Robot, -580, Pose.Head, 1.45f, -480)], Screened(230, 150, 940, Text("ABCDEFGHI", 110, 0, 160, 860, weight: 800), Text("JKLMNOPQR", 110, 0, 20, 860, weight: 800), Text("STUVWXYZ", 110, 0, -120, 860, weight: 800)).Sized(.76f))),
        ("pip happy", "You're right. I'll call him Gerald.",
            AtDesk(Place.Room, Mood.Evening, [Friend("pip", -440, Pose.Hug, 1.7f, -480).FacingRight()], Screened(250, 150, 960, Pic("🐉", 0, 60, 430), Text("Gerald", 120, 0, -220, 700, weight: 800)).Sized(.76f))),
        ($"{Robot} happy", "Gerald is coming!",
            View(Place.Room, 1.5f, Mood.Day, Pic("🖨️", 60, -140, 700), Pic(Gerald, 60, 60, 380).Floating().Moves(60, 290, .2f, 1.2f), Friend("pip", -600, Pose.Jump, 1.2f, -400), Friend(Robot, 700, Pose.Clap, 1.1f, -400))),
        ("🐲 friendly", "Could I have a friend, please?",
            View(Place.Room, 1.4f, Mood.Day, Dragon(60, -400, 1.5f, Pose.Wave), Friend("pip", -640, Pose.Draw, 1.2f, -400).FacingRight(), Friend(Robot, 760, Pose.Laugh, 1, -400))));

    /// <summary>
    /// The pages are made before the part that plays them, because the part needs their replies and
    /// AskOnPages needs the pages themselves. Reading both from one array keeps the spoken replies
    /// in step with the questions.
    /// </summary>
    public Node V5()
    {
        // The second argument of a page names the right choice, so it must be the name of an Other
        // or a Spot in that page's view. Pages that go on with Then spell out their type, since a
        // bare new(…) can't have a method called on it; the last one has no Then and can do
        // without. Its folder instead holds two sets from Scattered: one that lies still, and one
        // that moves to 420, 60 and leaves at .7, just as .1 + .6 is reached and the folder begins
        // to move and grow.
        QuestionPage[] pages =
        [
            new QuestionPage("Pip must go to bed, but her picture isn't ready.", "save", View(Place.Bedroom, 1.4f, Mood.Evening,
                Friend("pip", -660, Pose.Hold, 1.1f, -400, Gerald).Feels(Feeling.Tired),
                Other("save", "open chest", -130, -150, 480),
                Other("delete", "recycling-bin", 330, -170, 430), Other("printer", "🖨️", 750, -180, 420)), "Good. It'll wait for you.") { Wrong = "She wants to go on tomorrow!" }
                .Then(View(Place.Bedroom, 1.8f, Mood.Night, Chest(330, -130, 860), Friend("pip", -420, Pose.SleepInBed, 1.3f, -400), Pic("💤", 680, 330, 220).Floating().Comes(.3f))),
            new QuestionPage("Fox has drawn his foot by mistake. Away with it!", "delete", View(Place.Classroom, 1.5f, Mood.Day,
                Friend("fox", -640, Pose.Hold, 1.15f, -400, "🦶").Feels(Feeling.Shy),
                Other("save", "open chest", -200, -180, 420), Other("delete", "recycling-bin", 230, -160, 440), Other("folder", "📁", 700, -190, 420)), "Delete! Goodbye, foot.") { Wrong = "He never wants to see it again." }
                // The bin isn't sure that it likes it.
                .Then(View(Place.Classroom, 1.8f, Mood.Day, Pic("🦶", 280, 440, 330).Floating().Moves(280, 60, .1f, .5f).Leaves(.7f), Pic("recycling-bin", 280, -70, 760).Wobbles(6, .6f).Wobbles(6, 1.4f), Pic("💨", 280, 400, 300).Floating().Comes(.8f), Friend("fox", -420, Pose.Wave, 1.45f, -400))),
            new QuestionPage("Grandma has no computer, but she wants to see Gerald.", "printer", View(Place.Kitchen, 1.4f, Mood.Day,
                Friend("grandma", -560, Pose.Beg, 1.15f, -400), Other("printer", "🖨️", 0, -160, 500), Other("delete", "recycling-bin", 420, -180, 420), Other("save", "open chest", 780, -190, 400)), "Now he lives in her kitchen.") { Wrong = "She needs him on paper." }
                .Then(View(Place.Kitchen, 1.7f, Mood.Evening, Near("fridge", 300, 10, 900), Pic(Gerald, 300, 80, 380).Floating(), Oval(300, 250, 56, 56, "#F2647A", "#C9405A"), Friend("grandma", -360, Pose.Clap, 1.35f, -400)).Bare()),
            new("There are a hundred pictures lying about! How do I tidy my screen?", "folder", View(Place.Room, 1.6f, Mood.Day,
                Other("delete", "recycling-bin", -720, -240),
                Spot("folder", 130, 40, 1000, 700, AsOne([Screened(130, 60, 900), Pic("📁", 420, 60, 270), .. Scattered(_ => { })]), [Screened(130, 60, 900), .. Scattered(picture => picture.Moves(420, 60, .1f, .6f).Leaves(.7f)), Pic("📁", 420, 60, 270).Moves(130, 60, .7f, .5f).Grows(1.9f, .7f, .5f).Wobbles(7, 1.3f)]),
                Other("keyboard", "⌨️", 790, -280, 270)), "One folder, and it's tidy.") { Wrong = "Where would you put socks? And pictures?" },
        ];
        // Both lists come from the same replies in the same order, because ClickRight takes the
        // text and the clip with one index, answerNum. Reply must be set on each page, as it is on
        // these four; the exclamation mark only quiets the compiler. The lists for wrong answers
        // are left empty, so ClickWrong finds no clip there and goes straight on after Explain.
        var part = new C11_L10_V5 { rightStringList = [.. pages.Select(page => page.Reply!)], rightAudioList = Spoken(pages.Select(page => page.Reply!)) };
        // Owl's four scenes are given before the pages and teach what the pages ask: folder, save,
        // delete and print. The questions come in another order, save, delete, printer, folder, so
        // the answers can't be had by counting along. Whoever adds a question about a new word
        // should look whether Owl has explained it.
        return AskOnPages(part, Place.Classroom,
            [
                (("owl", "A folder is a drawer for pictures."),
                    View(Place.Classroom, 1.6f, Mood.Day, Friend("owl", -480, Pose.Pull, 1.35f, -400).AtIt().FacingRight(), Pic("chest-of-drawers", 170, -60, 700), Pic(Gerald, 60, 330, 270).Floating().Comes(.5f), Pic("📁", 320, 330, 300).Floating())),
                (("owl", "If you save him, he's still here tomorrow."),
                    View(Place.Bedroom, 1.5f, Mood.Evening, Friend("owl", -560, Pose.Hush, 1.3f, -400), Chest(230, -160, 640), Pic("💤", 560, 330, 200).Floating())),
                (("owl", "If you delete him, he's gone."),
                    View(Place.Classroom, 1.4f, Mood.Day, Friend("owl", -560, Pose.Cry, 1.3f, -400), Pic("recycling-bin", 250, -130, 560), Pic(Gerald, 250, 330, 330).Floating().Turned(-14).Moves(250, 230, .3f, 1.4f))),
                (("owl happy", "If you print him, he can hang on the wall."),
                    View(Place.Kitchen, 1.5f, Mood.Day, Friend("owl", -560, Pose.Cheer, 1.3f, -400), Pic("🖨️", 60, -170, 460), Box(540, 140, 500, 560, 20, "#C98E5C", "#A9704A"), Pic(Gerald, 540, 140, 470).Floating().Comes(.6f))),
            ], pages);
    }

    // They lie about on the computer's screen.
    static IEnumerable<Node> Scattered(Action<Node> then)
    {
        // This is an iterator, so no picture is made until someone walks through it, and each walk
        // makes eight new ones. V5 spreads each call into a list once. The array is typed as
        // Sprite so that the plain strings are turned into sprites beside Gerald.
        foreach (var (i, picture) in new Sprite[] { "🌻", "🚀", "🐠", "🍓", "🏰", Gerald, "🦶", "🍦" }.Index())
        {
            // Four stand in a row, at x = -250, -105, 40 and 185, and whole-number division puts
            // the first four at y = -60 and the next four at 160. The turn looks random but is the
            // same each time: i = 0 gives 20, i = 1 gives -3 and i = 2 gives 14, never more than
            // 20 either way.
            var node = Pic(picture, -250 + i % 4 * 145, i / 4 * 220 - 60, 180).Turned(-(i * 23 % 40 - 20)).Floating();
            // The caller's changes are made before the node is handed on. What the call returns is
            // thrown away, so it has to change this very node, as Moves and Leaves are used in V5;
            // a lambda that built a new node would have no effect here.
            then(node);
            // The node handed on is the one made above, already changed by the caller.
            yield return node;
        }
    }

    /// <summary>
    /// Each page names its right choice, and a Spot of that name must be in its view. Inside a Spot
    /// the first picture is followed by those that go with the answer: the dragon is first on the
    /// screen, then the screen is empty and he stands large in front of it. Where a figure is given
    /// twice, it is built twice, so that there are two nodes and not one in two places. The printed
    /// dragons all start at 40, 130 and go to -420, 40 and 500, at .1, .25 and .4.
    /// </summary>
    public Node V6() => AskOnPages(new LookThenTap(), Place.Library, "mouse",
        new("The dragon looks out of it, but it isn't a window.", "screen", View(Place.Library, 1.5f, Mood.Day,
            Other("window", "🪟", -620, 60, 430),
            Spot("screen", 30, 20, 700, 620, Screened(30, 10, 620, Pic("🐉", 0, 0, 400)), Screened(30, 10, 620), Dragon(30, -140, 1.2f)),
            Other("book", "📕", 700, -190, 380)), "And he needs no curtains."),
        new("It has more than a hundred buttons, and no shirt.", "keyboard", Desk(Place.Library, Mood.Evening,
            Other("shirt", "👔", -640, -20, 360),
            Spot("keyboard", 20, -110, 760, 420, Pic("⌨️", 20, -120, 700).Floating(), Pic("⌨️", 20, -120, 700).Floating(), Friend("🐈", 20, Pose.Sleep, 1.2f, -60), Pic("💤", 330, 260, 190).Floating()),
            Other("printer", "🖨️", 690, -40, 360)), "The cat has a nap on the keyboard."),
        new("One finger goes down and up again. What does it do?", "click", View(Place.Library, 1.8f, Mood.Day,
            Spot("sleep", -600, -210, 460, 380, Friend("fox", -600, Pose.Sleep, .95f, -380), Friend("fox", -600, Pose.Sleep, .95f, -380)),
            Spot("click", 60, -60, 480, 680, Pic(Click, 60, -70, 700),
                Friend("mei", -130, Pose.Mouth, 1.1f, -400).Feels(Feeling.Surprised), Friend("mouse", 310, Pose.Bow, 1.5f, -400).Sounds("fx:pop", .2f)),
            Spot("read", 640, -110, 420, 620, Friend("owl", 640, Pose.Read, 1.15f, -400), Friend("owl", 640, Pose.Read, 1.15f, -400))), "First click, then wait, Fox!"),
        new("All ten fingers dance, and words come out.", "type", View(Place.Library, 1.4f, Mood.Day,
            Spot("sweep", -580, -100, 420, 600, Friend("bear", -580, Pose.Sweep, 1.05f, -400), Friend("bear", -580, Pose.Sweep, 1.05f, -400)),
            Spot("type", 60, -100, 520, 640, Friend("zarir", 90, Pose.Type, 1.2f, -400), Friend("zarir", 90, Pose.Type, 1.2f, -400).Feels(Feeling.Happy), Panel("letter", 90, 380, 620, 170, "#FFFDF5", Text("Dear Snail", 100, 0, 0, 600, weight: 800)).Comes(.2f)),
            Spot("drum", 660, -100, 420, 600, Friend("rabbit", 660, Pose.Drum, 1.05f, -400), Friend("rabbit", 660, Pose.Drum, 1.05f, -400))), "Dear Snail …"),
        new("It eats white paper and gives you coloured paper.", "printer", Desk(Place.Library, Mood.Day,
            Other("mouse", "🖱️", -620, -60, 330),
            Spot("printer", 40, 0, 560, 540, Pic("🖨️", 40, 20, 560), Pic("🖨️", 40, 20, 560).Wobbles(6, .1f), AsOne(new[] { -420, 40, 500 }.Select((x, i) => Pic(Gerald, 40, 130, 330).Floating().Moves(x, 300, .1f + i * .15f, .5f)))),
            Other("screen", Screen, 690, 20, 420)), "Our printer is always hungry."));

    /// <summary>
    /// The face is measured in parts of the size, so it fits a computer of any width. At 760 the
    /// eyes are at 152 on either side, about 122 wide and only 38 high, which makes them look
    /// nearly shut. Their places are counted from the middle of the computer, which holds them.
    /// </summary>
    static Node Sleepy(float x, float y, float size) => Computer(x, y, size, lit,
        Oval(-.2f * size, .06f * size, .16f * size, .05f * size, Color.Ink), Oval(.2f * size, .06f * size, .16f * size, .05f * size, Color.Ink), Oval(0, -.14f * size, .17f * size, .2f * size, "#B8323A"));

    /// <summary>
    /// The same computer with its screen black. V7 gives it the place and size of Sleepy, 160, 0
    /// and 760, so that one can follow the other without a jump; change them together. The letters
    /// are .24 of the size, about 182 there.
    /// </summary>
    static Node Asleep(float x, float y, float size) => Computer(x, y, size, black, Text("Zzz", size * .24f, 0, 0, size * .9f, color: "#7F8AC0", weight: 800));

    /// <summary>
    /// The glasses are built around 0, 0, so that OnFace can set them on a face. Each frame is 96
    /// wide and 62 from the middle, which leaves 28 between the two. The glass is smaller by 22
    /// both ways, so a rim of 11 shows all round. Each call makes a new pair, as each figure needs
    /// its own.
    /// </summary>
    static Node SquareEyes() => Group("square eyes", 0, 0, 0, 0,
        Flat("left", -62, 0, 96, 84, "#2E3350", 14).With(Flat("glass", 0, 0, 74, 62, lit, 8)),
        Flat("right", 62, 0, 96, 84, "#2E3350", 14).With(Flat("glass", 0, 0, 74, 62, lit, 8)));

    /// <summary>
    /// Jun with his square eyes, his feet at -400 like most who stand on the floor. Where V7 wants
    /// him lower, at -520, or without the glasses, it calls Friend itself.
    /// </summary>
    static Node Jun(float x, float size, Pose pose = Pose.Stand) => Friend("jun", x, pose, size, -400).OnFace(SquareEyes(), .02f, .1f);

    // The night sky in a window that stands open or not.
    static Node Night(float x, float y, float size, params IEnumerable<IPiece?> seen) => AsOne([Box(x, y, size, size, 20, "#1E2A5A", "#4656A8").Edged(20, "#F4F9FF"), Pic("🌙", x, y, size * .5f).Floating(), .. seen]);

    /// <summary>
    /// The four questions are built first in the code, and the scenes that are looked at before
    /// them are hung on at the end by LooksFirst. In the first question Jun has his square eyes,
    /// and the picture that follows shows him in the same place with a telescope and no glasses.
    /// For the window the night grows from 450 to 540 and loses its frame, which is how it is seen
    /// to open. The green button is placed by hand at 160, -305, to suit the computer of 1000 at
    /// 160, 40, and must move with it.
    /// </summary>
    public Node V7() => AskOnPages(new LookThenTap(), Place.Bedroom, "mum",
        new("What looks square after three hours of games?", "eyes", View(Place.Bedroom, 1.9f, Mood.Night,
            Other("ball", "⚽", -620, -240), Night(640, 220, 400), Spot("eyes", 40, 0, 560, 800, Jun(40, 1.35f), Friend("jun", 40, Pose.UseATelescope, 1.35f, -400).FacingRight()), Other("pillow", "pillow", 640, -260, 270)), "Yes. Let them look at the moon."),
        new("Who worked all day and wants to sleep?", "computer", View(Place.Bedroom, 1.5f, Mood.Night,
            Spot("cat", -620, -150, 420, 480, Friend("🐈", -620, Pose.Jump, .95f, -400), Friend("🐈", -620, Pose.Jump, .95f, -400)),
            Spot("computer", 160, 0, 860, 700, Sleepy(160, 0, 760), Asleep(160, 0, 760), Pic("nightcap", 160, 350, 330).Floating().Comes(.1f))), "Good night, friend."),
        new("What must Jun save before he stops?", "game", View(Place.Bedroom, 1.7f, Mood.Night,
            Friend("jun", -660, Pose.Beg, 1.05f, -400), Other("sock", "🧦", 660), Spot("game", 60, -120, 600, 480, Pic("🎮", 60, -130, 520), Pic("🎮", 60, 330, 360).Floating().Moves(60, 160, .1f, .5f), Pic("open chest", 60, -170, 520))), "Right, or he'll have to begin again."),
        new("What does Dad open?", "window", View(Place.LivingRoom, 1.4f, Mood.Night,
            Friend("dad", -600, Pose.Point, 1.05f, -400), Other("umbrella", "☂️", 720, -190, 380),
            Spot("window", 100, 130, 560, 560, AsOne(Night(100, 120, 450), Near("window", 100, 130, 640)), Night(100, 130, 540), Near("curtain", -230, 130, 640), Near("curtain", 430, 130, 640).Mirrored(), Dragon(100, -60, .7f).Comes(.2f), Pic("💨", -230, 60, 260).Floating().Comes(.4f))), "Fresh air for everyone!"))
        .LooksFirst(
            ([("🖥️ tired", "I'm so tired. If you press this button, I can sleep.")],
                View(Place.Bedroom, 1.6f, Mood.Night, Sleepy(160, 40, 1000), Oval(160, -305, 70, 70, "#57C568", "#3B9A4B"), Jun(-640, 1.05f))),
            ([("jun tired", "My eyes are square.")],
                View(Place.Bedroom, 2, Mood.Night, Friend("jun", 0, Pose.Head, 1.55f, -520).OnFace(SquareEyes(), .02f, .1f), Pic("🎮", 620, -230, 360))),
            ([("mum", "Save your game and turn it off.")],
                View(Place.Bedroom, 1.4f, Mood.Night, Friend("mum", -560, Pose.Point, 1.15f, -400), Jun(-30, 1.05f, Pose.Shrug), Sleepy(590, -60, 500))),
            ([("dad", "Look at something far away. Your eyes like that.")],
                View(Place.Bedroom, 1.7f, Mood.Night, Night(420, 130, 600, Pic("🐉", 520, 40, 130).Floating().Moves(330, 260, .3f, 2)), Friend("dad", -130, Pose.Point, 1.1f, -400).FacingRight(), Friend("jun", -640, Pose.UseATelescope, 1.1f, -400).FacingRight())));

    /// <summary>
    /// The three words and the three views in AndThere belong together by their order: the chest to
    /// "save", the keyboard to "type", and the cottage door with the dragon to "click". Put a word
    /// elsewhere and its view must go along. "type" is made with new, as it brings its own picture,
    /// Keys, while Taught is given just the word and two sentences.
    /// </summary>
    public Node V8() => SpellThem(
        (Taught("save", "Saved! Now you can go and play.", "Keep my picture for tomorrow!"), "eo"),
        (new("type", Keys, "Tap, tap, tap, and it's written.", "Write it with ten fingers."), "ai"),
        (Taught("click", "Click! And the door opens.", "Press the mouse once."), "eh")).AndThere(
            View(Place.Bedroom, 1.5f, Mood.Evening, Chest(130, -160, 640), Friend("pip", -560, Pose.Hush, 1.2f, -400)),
            View(Place.Room, 2, Mood.Day, Pic("⌨️", 0, -230, 1300).Floating(), Friend("snail", 0, Pose.Dance, 1.7f, -120)),
            View(Place.Room, 1.4f, Mood.Day, Friend("mouse", -330, Pose.Bow, 1.7f, -400), Near("open cottage", 380, 30, 860), Dragon(340, -380, .6f).Comes(.3f)))
        .Coloured("#2E3350", Color.White);

    /// <summary>
    /// The steps have an order: the quiz is made, then Snail, the printer and the lines of the
    /// letter are added to it, and WithCounter and Ends come last, when the quiz is complete.
    /// </summary>
    public Node V9()
    {
        // There are ten questions, and the letter below has ten lines, one for each. "folder" and
        // "keyboard" are asked twice, with other pictures the second time. The six letter keys
        // stand at -100 + i * 116, so from -100 to 480, and being 108 wide they leave 8 between
        // them; they fly up to 200 and 260 by turns, .07 apart.
        var quiz = AskOnPages(Place.Room, "mouse",
            new("If it's black, press this button! What is it?", "screen", View(Place.Room, 1.5f, Mood.Day,
                Other("printer", "🖨️", -440), Spot("screen", 200, 10, 700, 600, AsOne(Computer(200, 10, 620, black), Oval(200, -202, 60, 60, "#57C568")), Screened(200, 10, 620), Dragon(200, -130, 1)), Other("folder", "📁", 760))),
            new("How do I write a name? With your fingers you …", "type", View(Place.Library, 1.4f, Mood.Day,
                Spot("sweep", -420, -120, 400, 560, Friend("bear", -420, Pose.Sweep, 1, -400), Friend("bear", -420, Pose.Sweep, 1, -400)),
                Spot("type", 150, -100, 500, 640, Friend("mouse", 190, Pose.Type, 1.5f, -400), Friend("mouse", 190, Pose.Type, 1.5f, -400), Panel("letter", 190, 380, 560, 160, "#FFFDF5", Text("Mouse", 100, 0, 0, 540, weight: 800)).Comes(.2f)),
                Spot("drum", 730, -120, 400, 560, Friend("rabbit", 730, Pose.Drum, 1, -400), Friend("rabbit", 730, Pose.Drum, 1, -400)))),
            new("It's a drawer, but you can't put socks in.", "folder", View(Place.Bedroom, 1.5f, Mood.Day,
                Other("drawers", "chest-of-drawers", -420, -160, 460), Spot("folder", 180, -80, 560, 500, Pic("📁", 180, -100, 540).Floating(), Pic("🧦", 120, 130, 300).Floating().Moves(520, 230, .3f, .7f).Turns(300, .3f, .7f), Pic("📁", 180, -100, 540).Wobbles(7, .2f).Floating()), Other("keyboard", "⌨️", 740, -260))),
            new("One finger goes down and up again. What does the mouse say?", "click", View(Place.Room, 1.8f, Mood.Day,
                Spot("moo", -420, -130, 440, 460, Friend("🐄", -420, Pose.Stand, .9f, -400), Friend("🐄", -420, Pose.Stand, .9f, -400)), Spot("click", 180, -80, 460, 620, Pic(Click, 180, -90, 660), Friend("mei", 50, Pose.Mouth, 1, -400).Feels(Feeling.Surprised), Friend("mouse", 450, Pose.Bow, 1.4f, -400).Sounds("fx:pop", .2f)), Other("ball", "⚽", 800))),
            new("Rabbit sat in paper, and it didn't stop. Who did that?", "printer", View(Place.Room, 1.4f, Mood.Evening,
                Other("scissors", "✂️", -520, -230, 260), Other("screen", Screen, -220, -220, 280), Spot("printer", 180, -100, 540, 540, Pic("🖨️", 180, -110, 560), Pic("🖨️", 180, 0, 460).Floating().Wobbles(6, .1f), Friend("rabbit", 560, Pose.Cheer, 1.05f, -330).Feels(Feeling.Scared), Papers(330)))),
            new("Q, W, E, R, T, Y! Where do you find us?", "keyboard", Desk(Place.Library, Mood.Day,
                Other("soup", "🥣", -430, -90), Spot("keyboard", 190, -90, 760, 420, Pic("⌨️", 190, -110, 680).Floating(), Pic("⌨️", 190, -110, 680).Floating(), AsOne("QWERTY".Select((letter, i) => Panel("key", -100 + i * 116, -60, 108, 108, Color.White, Text($"{letter}", 84, 0, 0, 100, weight: 800)).Moves(-100 + i * 116, 200 + i % 2 * 60, .1f + i * .07f, .4f)))), Other("mouse", "🖱️", 780, -60, 260))),
            new("Tomorrow Pip wants to go on drawing. What must she do today?", "save", View(Place.Bedroom, 1.4f, Mood.Night,
                Other("delete", Delete, -420, -150, 420), Spot("save", 190, -60, 520, 620, Pic(Save, 190, -80, 600), Chest(190, -160, 560), Pic("💤", 420, 230, 200).Floating().Comes(.3f)), Other("click", "🖱️", 740))),
            new("Fox doesn't want this photo any more.", "delete", View(Place.Room, 1.6f, Mood.Day,
                Other("save", Save, -420, -140, 420), Spot("delete", 180, -90, 460, 560, AsOne(Pic("recycling-bin", 180, -170, 440), Pic("🦶", 180, 190, 260).Floating()), Pic("🦶", 180, 190, 260).Floating().Moves(180, 60, .1f, .3f).Leaves(.4f), Pic("recycling-bin", 180, -170, 440), Friend("fox", 180, Pose.Cheer, .8f, 30).Comes(.5f)), Other("printer", "🖨️", 740))),
            new("All my dragons live together in one place on the computer.", "folder", View(Place.Classroom, 1.5f, Mood.Day,
                Other("chest", "🧺", -420), Spot("folder", 190, -70, 600, 560, Pic("📁", 190, -90, 580).Floating(), Dragon(10, -60, .6f).Comes(.1f), Dragon(190, -20, .7f).Comes(.2f), Dragon(370, -60, .6f).Comes(.3f), Pic("📁", 190, -130, 560).Floating()), Other("keyboard", "⌨️", 770, -260, 300))),
            new("Mouse hopped from A to Y. Where was she?", "keyboard", Desk(Place.Room, Mood.Evening,
                Other("cheese", "🧀", -430, -90), Spot("keyboard", 190, -90, 760, 420, Pic("⌨️", 190, -110, 680).Floating(), Pic("⌨️", 190, -110, 680).Floating(), Friend("mouse", -30, Pose.Jump, 1, -50).Moves(420, -50, .1f, 1)), Other("cup", "☕", 790, -60, 250))));
        // With each answer the letter grows longer, until Snail can read it.
        const float x = -808;
        // Snail and the printer get the number 0 and the lines get 1 to 10, so these two are there
        // before the first answer. The group itself is at 0, 0, so Snail carries the full x, here
        // -798.
        quiz.Add(Group("reader", 0, 0, 0, 0, Friend("snail", x + 10, Pose.Wave, .75f, -400)).With(0));
        // The printer hangs at 325, above the first line at 205, so that the letter seems to come
        // out of it downwards.
        quiz.Add(Group("printer", 0, 0, 0, 0, Pic("🖨️", x, 325, 240).Floating()).With(0));
        // There must be as many lines as questions. With one more question the letter would end
        // too soon, and with one line more its end would not be reached.
        string[] lines = ["Dear", "Snail,", "come to", "my", "party", "yyyyy", "yyyyy", "yyyyy", "yyyyy", "yyyyy"];
        // Each line is 48 below the one before, from 205 down to -227, while its strip of paper is
        // 50 high. The overlap of 2 makes the strips look like one long sheet. The number is i +
        // 1, since 0 is taken by what is there from the start.
        foreach (var (i, line) in lines.Index()) quiz.Add(Group($"line {i}", x, 205 - i * 48, 0, 0, Box(0, 0, 250, 50, 0, paper), Text(line, 54, 0, 0, 246, weight: 800)).With(i + 1));
        // WithCounter is given the quiz and the CardQuizPart found on it. The exclamation mark
        // doesn't check anything: the quiz from AskOnPages has to carry such a part. The party is
        // the picture for the end, where Snail speaks.
        return WithCounter(quiz, quiz.Get<CardQuizPart>()!,
            View(Place.Party, 1.4f, Mood.Day, Friend("fox", -640, Pose.Dance, 1.2f, -400, wears: "paper-crown"), Pic("🎂", 130, -130, 560), Friend("mouse", 640, Pose.Cheer, 1.3f, -400), Friend("snail", -260, Pose.Cheer, .9f, -400)))
            .Ends("snail", "I've finished the letter! Am I late?");
    }

    /// <summary>
    /// Sheets lie in two shades by turns, so that their edges show where they overlap. Their slant
    /// comes from the index and is the same each time: 20 for the first, -17 for the second, and
    /// between -19 and 20 for all. The y is passed on with its sign changed, so Papers(330) gives
    /// InRows -330.
    /// </summary>
    static Node Papers(float y) => AsOne(InRows(8, 4, 230, 120, 400, -y).Select((at, i) => Box(at.X, at.Y, 270, 180, 14, i % 2 == 0 ? paper : "#E8EDF6").Turned(-(i * 37 % 40 - 20))));
}
