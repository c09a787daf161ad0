/*
 * Draws and words the scenes of a lesson in which a dragon called Gerald is saved, printed,
 * deleted and put in a folder. Small helpers come in two kinds: some draw a thing, such as Bin,
 * Sleepy or Along, and others, such as Greedy, Toys and Printer, wrap a drawing in a Spot whose
 * name a question can ask for. The public methods join these with sentences and pass them to
 * AskOnPages, TalkInPictures or SpellThem, which return the finished node. Names tie it all
 * together: a page's answer must match a Spot or Other in its view. V5 also fills a C11_L10_V5
 * with its replies.
 */
namespace Kestova.Camps;

// A dragon lives in Pip's computer, and he doesn't always stay there.
public sealed partial class C11_L10
{
    // On a desk, seen from close by.
    static Node Desk(Place place, Mood hour, params IEnumerable<IPiece?> with) => View(place, hour, 1.7f, [TableEdge(-190), .. with]);

    // The printer's colours come to an end.
    static Node Pale(Node picture)
    {
        // Taking the picture as one node first means that a single opacity covers it, however many
        // parts it has.
        var pale = AsOne(picture);
        // Two fifths of the full strength: enough to know Gerald by, and pale enough for an empty
        // printer. In V3 he lies on a sheet drawn just before him.
        pale.Opacity = .4f;
        return pale;
    }

    // It lights up what is near.
    static Node Screened(float x, float y, float size, params IEnumerable<Node> shows)
    {
        // The pictures become children of the computer and are placed from its middle. That is why
        // the keyboard in V3, which stands in front of the computer, is given to the view and not
        // to this call.
        var computer = Computer(x, y, size, lit, shows);
        // Index 0 puts the light before the children that the computer already has, so it doesn't
        // come after what is on the screen. Its width is 1.9 times the computer's, so 950 for one
        // of 500, and it shines out on both sides.
        computer.Add(Pic("soft light", 0, 0, 1.9f * size), 0);
        return computer;
    }

    /// <summary>
    /// Takes its numbers in the order of Pic and passes them on in that of Friend, where the height
    /// comes last. The size is a factor, not a width. Mind this when a Pic is changed into a
    /// Dragon: 640 wide is nothing like a size of 640, and Chest turns a width of 620 into about
    /// .55.
    /// </summary>
    static Node Dragon(float x, float y, float size, Pose does = Pose.Cheer) => Friend("🐉", x, does, size, y);

    // Whoever is saved sleeps in it.
    static Node Chest(float x, float y, float size) => AsOne(Pic("open chest", x, y, size), Dragon(x, y + size * .3f, size / 1130, Pose.Stand).Feels(Feeling.Asleep).Meant());

    /// <summary>
    /// Each of these is named so that the scene and its Instead can point at the same node.
    /// Whatever is inside goes when it is replaced: panda is one node made of Panda, the table, the
    /// keyboard, the printer and the computer, so all five go together, and the printer has to be
    /// drawn again, larger, among the new pictures. What should stay, like the screen Fox looks at,
    /// must be left out of the node and given to the view by itself.
    /// </summary>
    public Node V3()
    {
        // They wait for what the word means.
        Node fox = Friend("fox", -560, Pose.Think, 1.45f, -480).FacingRight(), crumbs = Pic("🍞", -500, -60, 330), panda = AsOne(Friend("panda", -620, Pose.Hold, 1.15f, -400, Gerald), Table(40, -400, 820, 220), Pic(Keyboard, -210, -130, 280), Pic(ThePrinter, 40, -60, 270), Computer(300, -50, 240, lit)), clicks = Friend("fox", -620, Pose.Hold, 1.35f, -340, Gerald).FacingRight(),
            pip = AsOne(Pic(Gerald, -60, 110, 330), Friend("pip", -640, Pose.Wave, 1.2f, -400)), photo = Friend("mei", -640, Pose.Hold, 1.3f, -400, "photo with eyes shut").Feels(Feeling.Worried), folder = AsOne(Table(60, -400, 860, 220), Pic("🖱️", -200, -90, 190), Pic(Folder, 60, -70, 250), Pic(Keyboard, 330, -130, 290));
        // The word in brackets must not stand among the two words after it. Three sentences start
        // with a mark that names mouse or mei, while the call itself names "pip". In the click
        // question the table edge and the mouse are given again after the new Fox, which keeps the
        // order of the first scene: Fox, then the table before him. The photo's move has .1 + .6 =
        // .7 and is over before Leaves(.8), when the puff comes. "type" has no Instead, so Snail
        // just stays while a letter and a clock are added.
        return AskOnPages(Place.Room, "pip",
            ToRead("Mmm, ice cream! But it's only on the [screen].", "printer, keyboard", "Please don't lick the screen, Fox.",
                View(Place.Kitchen, Mood.Evening, 1.6f, fox, TableEdge(-190), Screened(60, 130, 680, Pic("🍦", 0, 0, 400)), Stretched(Keyboard, 60, -296, 620, 150)),
                new Instead { of = fox }, Friend("fox", -420, Pose.Mouth, 1.5f, -190).FacingRight().Feels(Feeling.Yummy)),
            ToRead("Don't eat bread over your [keyboard]!", "screen, folder", "<by=mouse>There are crumbs in my keyboard.",
                Desk(Place.Room, Mood.Evening, Screened(-130, 190, 500), Pic(Keyboard, -130, -170, 900), crumbs),
                new Instead { of = crumbs }, Friend("mouse", -130, Pose.Eat, 1.5f, -150, "🍞"), Pic("🐜", -420, -140, 190).Comes(.4f), Pic("🐜", 190, -160, 190).Comes(.7f)),
            ToRead("Panda wants ten more of these. He needs the [printer].", "keyboard, screen", "The printer has no blue ink.",
                View(Place.Museum, Mood.Day, 1.3f, panda),
                new Instead { of = panda }, Pic(ThePrinter, 60, -110, 600), Friend("panda", -560, Pose.Shrug, 1.15f, -400).Dressed(hands: "#3D9BFF").Feels(Feeling.Shy), Box(60, 250, 330, 390, 16, paper, "#E8EDF6"), Pale(Pic(Gerald, 60, 250, 380))),
            ToRead("Fox wants one more dragon. He only has to [click].", "type, delete", "Click once, not a hundred times.",
                View(Place.LivingRoom, Mood.Evening, 1.4f, clicks, TableEdge(-190), Screened(0, 150, 600, Pic("🐉", 0, 0, 360)), LyingMouse(0, -290, 420)),
                new Instead { of = clicks }, Friend("fox", -660, Pose.Head, 1.35f, -480).Feels(Feeling.Surprised), TableEdge(-190), LyingMouse(0, -290, 420),
                AsOne(InRows(12, 4, 230, 250, -10, 130).Select((at, i) => Pic(Gerald, at.X, at.Y, 270).Turned(i * 37 % 30 - 15).Comes(.1f + i * .05f)))),
            ToRead("Snail is writing a letter. How fast can she [type]?", "click, delete", "Snail types one letter an hour.",
                Desk(Place.Room, Mood.Night, Screened(170, 130, 640), Pic(Keyboard, 100, -300, 480).Floating(), Friend("snail", -480, Pose.Think, 1.6f, -300).FacingRight()),
                Text("D", 330, 170, 130, 300, weight: 800).Comes(.1f), Clock(3, 0, -620, 290, 260).Comes(.3f)),
            ToRead("My dragon must still be there tomorrow. I have to [save] him.", "type, delete", "Save him before you go!",
                View(Place.Bedroom, Mood.Evening, 1.4f, pip),
                new Instead { of = pip }, Friend("pip", -520, Pose.Hug, 1.2f, -400).FacingRight(), Chest(60, -150, 620).Comes(.1f)),
            ToRead("Where are all the dragons? Open the [folder]!", "keyboard, mouse", "The folder is called \"Dragons\".",
                View(Place.Castle, Mood.Evening, 1.2f, Friend("pip", -700, Pose.Think, 1.1f, -400), folder),
                new Instead { of = folder }, Dragon(-330, -120, .6f).Comes(.3f), Dragon(-60, -90, .7f).Comes(.5f), Dragon(210, -120, .6f).Comes(.7f), Pic(Folder, -60, -130, 640).Floating(), Text("Dragons", 96, -60, -160, 560, weight: 800)),
            ToRead("<by=mei>Oh no, my eyes are shut! Please [delete] it.", "save, type", "<by=mei>Delete the photo with my eyes shut!",
                View(Place.Beach, Mood.Day, 1.3f, Pic("⛱️", 130, 10, 800), photo),
                new Instead { of = photo }, Bin(-130, -170, 460), Friend("mei", -640, Pose.Wave, 1.3f, -400), Pic("photo with eyes shut", -460, 0, 300).Moves(-130, 40, .1f, .6f).Grows(.4f, .1f, .6f).Leaves(.8f), Pic("💨", -130, 130, 260).Comes(.8f)));
    }

    /// <summary>
    /// After the opening view each entry holds who speaks, perhaps with a mood, what is said, and
    /// the picture for it. The save button is a child of the screen, so its -200, -60 is counted
    /// from the computer's middle at 300, 150 and lands at 100, 90 in the scene, beside the robot
    /// who points. The alphabet is split into 9, 9 and 8 letters to fit three rows of 860, on a
    /// screen of 940 that is then shrunk by .76. Gerald's paper rises from 60 to 290 above the
    /// printer.
    /// </summary>
    public Node V4() => TalkInPictures(
        View(Place.Garden, Mood.Night, 1.3f, Dragon(-460, -400, 1.35f, Pose.Wave), Dragon(460, -400, 1.35f, Pose.Wave), Friend("pip", 0, Pose.Cheer, 1.2f, -400)),
        ("pip proud", "Look, a dragon! How do I save my picture?",
            AtDesk(Mood.Day, [Friend("pip", -500, Pose.Cheer, 1.6f, -480)], Screened(260, 150, 720, Pic("🐉", 0, 0, 440)))),
        (Robot, "First click here, then type a name.",
            AtDesk(Mood.Day, [Friend(Robot, -390, Pose.Point, 1.45f, -480)],
                Screened(300, 150, 620, Pic("🐉", 90, 0, 330), Pill("button", -200, -60, 190, 90, Color.Green, Text("save", 54, 0, 0, 180, color: Color.White, weight: 800))))),
        ("pip", "A, B, C …",
            View(Place.Room, Mood.Day, 2, Pic(Keyboard, 0, -230, 1300), Friend("pip", 250, Pose.Jump, 1.15f, -90).Moves(390, -90, .3f, 2),
                AsOne(new[] { "A", "B", "C" }.Select((letter, i) => Text(letter, 220, -520 + i * 250, 230, 220, weight: 800).Comes(.1f + i * .5f))))),
        ($"{Robot} surprised", "That isn't a name. That's the alphabet!",
            AtDesk(Mood.Day, [Friend(Robot, -580, Pose.Head, 1.45f, -480)],
                Screened(230, 150, 940, Text("ABCDEFGHI", 110, 0, 160, 860, weight: 800), Text("JKLMNOPQR", 110, 0, 20, 860, weight: 800),
                    Text("STUVWXYZ", 110, 0, -120, 860, weight: 800)).Sized(.76f))),
        ("pip happy", "You're right. I'll call him Gerald.",
            AtDesk(Mood.Evening, [Friend("pip", -440, Pose.Hug, 1.7f, -480).FacingRight()], Screened(250, 150, 960, Pic("🐉", 0, 60, 430), Text("Gerald", 120, 0, -220, 700, weight: 800)).Sized(.76f))),
        ($"{Robot} happy", "Gerald is coming!",
            View(Place.Room, Mood.Day, 1.5f, Pic(ThePrinter, 60, -140, 700), Pic(Gerald, 60, 60, 380).Moves(60, 290, .2f, 1.2f), Friend("pip", -600, Pose.Jump, 1.2f, -400), Friend(Robot, 700, Pose.Clap, 1.1f, -400))),
        ("🐲 friendly", "Could I have a friend, please?",
            View(Place.Garden, Mood.Evening, 1.2f, Dragon(60, -400, 1.6f, Pose.Wave), Friend("pip", -640, Pose.Draw, 1.2f, -400).FacingRight(), Friend(Robot, 760, Pose.Laugh, 1, -400))));

    /// <summary>
    /// First come the pages, then the part that needs their replies, then the call that joins both
    /// with Owl's lessons. The pages are held in an array because they are read three times: for
    /// the texts, for the clips and for the questions.
    /// </summary>
    public Node V5()
    {
        // Toys, Greedy and Printer bring the names "save", "delete" and "printer" with them, so a
        // page can use them as right or wrong choices without writing the name again. They hold
        // one picture each, and what follows a right answer is a whole new view given by Then. The
        // last page has no Then: its folder holds the change itself. There the pictures move at .1
        // for .7 and leave at .8, and just then the folder wobbles and the first of four looks
        // out, at x = 440, with the others 80 further and .1 later each.
        QuestionPage[] pages =
        [
            new QuestionPage("Pip must go to bed, but her picture isn't ready.", "save", View(Place.Bedroom, Mood.Night, 1.4f,
                Friend("pip", -640, Pose.Hold, 1.4f, -400, Gerald).Feels(Feeling.Tired), Table(720, -400, 380, 190),
                Toys(-170, -170, 480), Greedy(290, -190, 430), Printer(720, -60, 340)), "Good. It'll wait for you.") { Wrong = "She wants to go on tomorrow!" }
                .Then(View(Place.Bedroom, Mood.Night, 1.8f, Chest(330, -130, 860), Friend("pip", -420, Pose.SleepInBed, 1.3f, -400), Pic("💤", 680, 330, 220).Comes(.3f))),
            new QuestionPage("Fox has stepped on the paper by mistake. He doesn't want it now.", "delete", View(Place.Classroom, Mood.Day, 1.5f,
                Friend("fox", -600, Pose.Hold, 1.4f, -400, Print).Feels(Feeling.Shy), Plank(320, 120, 420, 36),
                Greedy(0, -130, 560), Toys(320, 270, 320),
                Spot("folder", 690, -120, 480, 620, AsOne(Pic(Folder, 690, 130, 330), Pic("chest-of-drawers", 690, -170, 500)))), "Delete! Goodbye, foot.") { Wrong = "He never wants to see it again." }
                // The bin isn't sure that it likes it.
                .Then(View(Place.Classroom, Mood.Day, 1.8f, Pic(Print, 280, 440, 330).Moves(280, 60, .1f, .5f).Leaves(.7f),
                    Bin(280, -70, 760).Wobbles(6, .6f).Wobbles(6, 1.4f), Pic("💨", 280, 400, 300).Comes(.8f), Friend("fox", -420, Pose.Wave, 1.45f, -400))),
            new QuestionPage("Grandma has no computer, but she wants to see Gerald.", "printer", View(Place.Kitchen, Mood.Day, 1.4f,
                Friend("grandma", -620, Pose.Beg, 1.35f, -400), Table(20, -400, 620, 210), Plank(640, 90, 460, 36), Printer(20, 20, 480), Greedy(650, -180, 440), Toys(640, 245, 320)), "Now he lives in her kitchen.") { Wrong = "She needs him on paper." }
                .Then(View(Place.Kitchen, Mood.Evening, 1.7f, Near("fridge", 300, 10, 900), Pic(Gerald, 300, 80, 380), Oval(300, 250, 56, 56, "#F2647A", "#C9405A"), Friend("grandma", -360, Pose.Clap, 1.35f, -400)).Bare()),
            // The whole stage is her screen.
            new("So many pictures! How do I tidy my screen and keep them all?", "folder", View(Place.Room, Mood.Day, 1.6f,
                Flat("frame", 0, 0, 1980, 1140, "#2E3350", 0), Box(0, 20, 1820, 1000, 40, lit, "#8FC4F2"),
                Greedy(-720, -180, 380), Other("printer", ThePrinter, 760, 180, 330),
                Spot("folder", 580, -200, 460, 420, AsOne([.. Scattered(_ => { }), Pic(Folder, 580, -200, 440)]),
                    [.. Scattered(picture => picture.Moves(580, -100, .1f, .7f).Leaves(.8f)),
                        // They look out of it.
                        .. new Sprite[] { "🌻", Gerald, "🚀", "🐠" }.Select((picture, i) => Pic(picture, 440 + i * 80, i % 2 * 30 - 20, 170).Turned(15 - i * 10).Comes(.8f + i * .1f)),
                        Pic(Folder, 580, -200, 440).Wobbles(7, .8f)])), "One folder, and it's tidy.") { Wrong = "Where would you put socks? And pictures?" },
        ];
        // The part picks a reply's text and its clip with the same index, so the two lists must
        // have the same length and order, and both are made from the pages. A page without a reply
        // would put a null into them, as the exclamation mark doesn't check. Nothing is set for
        // wrong answers, and with its empty lists ClickWrong has no clip of its own to play.
        var part = new C11_L10_V5 { rightStringList = [.. pages.Select(page => page.Reply!)], rightAudioList = Spoken(pages.Select(page => page.Reply!)) };
        // Owl's scenes are pairs of a speech and a view, and they stand before the pages. They
        // show in small what the questions then ask about: a folder, saving, deleting and
        // printing. In the third, Gerald sinks from 330 to 230 towards the bin, slowly, with 1.4
        // where most moves here have less than 1.
        return AskOnPages(part, Place.Classroom,
            [
                (("owl", "A folder is a drawer for pictures."),
                    View(Place.Classroom, Mood.Day, 1.6f, Friend("owl", -480, Pose.Pull, 1.35f, -400).AtIt().FacingRight(), Pic("chest-of-drawers", 170, -60, 700), Pic(Gerald, 60, 330, 270).Comes(.5f), Pic(Folder, 320, 330, 300))),
                (("owl", "If you save him, he'll still be here tomorrow."),
                    View(Place.Bedroom, Mood.Evening, 1.5f, Friend("owl", -560, Pose.Hush, 1.3f, -400), Chest(230, -160, 640), Pic("💤", 560, 330, 200))),
                (("owl", "If you delete him, he's gone."),
                    View(Place.Classroom, Mood.Day, 1.4f, Friend("owl", -560, Pose.Cry, 1.3f, -400), Bin(250, -130, 560), Pic(Gerald, 250, 330, 330).Turned(-14).Moves(250, 230, .3f, 1.4f))),
                (("owl happy", "If you print him, he can hang on the wall."),
                    View(Place.Kitchen, Mood.Day, 1.5f, Friend("owl", -560, Pose.Cheer, 1.3f, -400), Pic(ThePrinter, 60, -170, 460), Box(540, 140, 500, 560, 20, "#C98E5C", "#A9704A"), Pic(Gerald, 540, 140, 470).Comes(.6f))),
            ], pages);
    }

    // They lie about on the computer's screen.
    static IEnumerable<Node> Scattered(Action<Node> then)
    {
        // The pictures are made while someone walks through them, and anew for each walk. V5 calls
        // this twice, once with an action that does nothing for the still picture and once with
        // one that moves them, so both sets start in the same places.
        foreach (var (i, picture) in new Sprite[] { "🌻", Gerald, "🚀", "🏰", "🍓", Print, "🐠" }.Index())
        {
            // The places are worked out from the index, so they look untidy but don't change.
            // Whole-number division gives two rows, of four and three: x is -500, -210, 80, 370
            // and then, shifted by 90, -410, -120, 170. The height starts at 250 or -70 and drops
            // by 0, 90 or 45, as i * 5 % 3 is 0, 2, 1 in turn, so i = 1 is at 160 and i = 4 at
            // -160. With a size of 300 the lower row ends at 320, left of the folder, which begins
            // at 360.
            var node = Pic(picture, -500 + i % 4 * 290 + i / 4 * 90, i / 4 * -320 + 250 - i * 5 % 3 * 45, 300).Turned(-(i * 23 % 40 - 20));
            // The action must change the node it is given, since its result isn't kept. It runs
            // before the node is handed on, so the receiver gets it with its moves already set.
            then(node);
            // Nodes leave in the order of the array, and V5 puts the folder after them, so it
            // comes later in the list than the pictures that go into it.
            yield return node;
        }
    }

    // It would eat anything.
    static Node Bin(float x, float y, float size) => AsOne(Pic("recycling-bin", 0, 0, 1000),
        Oval(-130, 130, 150, 170, Color.White), Oval(130, 130, 150, 170, Color.White), Oval(-110, 110, 76, 90, Color.Ink), Oval(150, 110, 76, 90, Color.Ink),
        Cut("M -170 0 Q 0 60 170 0 Q 150 190 0 200 Q -150 190 -170 0 Z", 10, "#6E1730").At(0, -10), Oval(50, -160, 130, 110, "#FF7D94")).Sized(size / 1000).At(x, y);

    /// <summary>
    /// A bin that can be chosen under the name "delete". The field is only .8 as wide as it is
    /// high, so 344 by 430 on the first page of V5, which leaves more room for its neighbours. It
    /// has one picture, so where the bin should do something after the answer, as in V9, the Spot
    /// is written out there.
    /// </summary>
    static Node Greedy(float x, float y, float size) => Spot("delete", x, y, size * .8f, size, Bin(x, y, size));

    /// <summary>
    /// A chest that can be chosen as "save". The toys are placed and sized in parts of the chest,
    /// so they stay in it at any size: at 480 the bear is about 62 to the left and 110 up, and the
    /// car 91 to the right and 72 up. They come after the chest in the list. V9 uses a plain open
    /// chest instead, where a dragon is going to sleep in it.
    /// </summary>
    static Node Toys(float x, float y, float size) => Spot("save", x, y, size, size, AsOne(Pic("open chest", x, y, size), Pic("🧸", x - size * .13f, y + size * .23f, size * .4f), Pic("🚗", x + size * .19f, y + size * .15f, size * .3f)));

    /// <summary>
    /// The picture ThePrinter with a square field around it, to be chosen as "printer". Use this
    /// for a choice and the bare picture where the printer is just part of the room, or an answer
    /// would have nothing to be found by.
    /// </summary>
    static Node Printer(float x, float y, float size) => Spot("printer", x, y, size, size, Pic(ThePrinter, x, y, size));

    /// <summary>
    /// The answer of each page is the name of one of its Spots. On the first page the screen is
    /// given twice without the dragon, and he comes third, so he can't be seen until then and the
    /// riddle doesn't give him away. Over the sleeping cat six letters z rise, each 14 larger, 90
    /// further right, 70 higher and .15 later: from size 130 at 330, -60 to size 200 at 780, 290.
    /// The three printed dragons leave the printer .15 apart.
    /// </summary>
    public Node V6() => AskOnPages(new LookThenTap(), Place.Library, "mouse",
        new("A dragon lives behind its glass, but it isn't a window.", "screen", View(Place.Library, Mood.Day, 1.5f,
            Other("window", "🪟", -620, 60, 430),
            Spot("screen", 30, 20, 700, 620, Screened(30, 10, 620), Screened(30, 10, 620), Dragon(30, -140, 1.2f)),
            Other("book", "📕", 700, -190, 380)), "And he doesn't need any curtains."),
        new("It has more than a hundred buttons, and no shirt.", "keyboard", Desk(Place.Library, Mood.Evening,
            Other("shirt", "👔", -660, -20, 430), Friend("🐈", -200, Pose.Sit, 1.05f, -190).Feels(Feeling.Tired),
            Spot("keyboard", 130, -260, 900, 260, Stretched(Keyboard, 130, -270, 860, 230),
                Stretched(Keyboard, 130, -270, 860, 230), Friend("🐈", 130, Pose.Sleep, 1.4f, -240), AsOne(Enumerable.Range(0, 6).Select(i => Text("z", 130 + i * 14, 330 + i * 90, -60 + i * 70, 200, weight: 800).Comes(.2f + i * .15f)))),
            Other("printer", ThePrinter, 720, -10, 400)), "The cat is having a nap on the keyboard."),
        new("One finger goes down and up again. What's it doing?", "click", View(Place.Park, Mood.Evening, 1.5f,
            Spot("read", -600, -110, 440, 620, Friend("fox", -600, Pose.Read, 1.15f, -400), Friend("fox", -600, Pose.Read, 1.15f, -400)),
            Spot("click", 60, -60, 480, 680, Pic(Click, 60, -70, 700),
                Friend("mei", -130, Pose.Mouth, 1.1f, -400).Feels(Feeling.Surprised), Friend("mouse", 310, Pose.Bow, 1.5f, -400).Sounds("fx:pop", .2f)),
            Spot("point", 640, -110, 420, 620, Friend("owl", 640, Pose.PointUp, 1.15f, -400), Friend("owl", 640, Pose.PointUp, 1.15f, -400))), "Click! But I'm the other mouse!"),
        new("All ten fingers dance, and words come out.", "type", View(Place.SchoolYard, Mood.Day, 1.3f,
            Spot("sweep", -580, -100, 420, 600, Friend("bear", -580, Pose.Sweep, 1.05f, -400), Friend("bear", -580, Pose.Sweep, 1.05f, -400)),
            Spot("type", 60, -100, 520, 640, Friend("zarir", 90, Pose.Type, 1.2f, -400), Friend("zarir", 90, Pose.Type, 1.2f, -400).Feels(Feeling.Happy),
                Panel("letter", 90, 380, 620, 170, "#FFFDF5", Text("Dear Snail", 100, 0, 0, 600, weight: 800)).Comes(.2f)),
            Spot("drum", 660, -100, 420, 600, Friend("rabbit", 660, Pose.Drum, 1.05f, -400), Friend("rabbit", 660, Pose.Drum, 1.05f, -400))), "Dear Snail …"),
        new("It eats white paper and gives you coloured paper.", "printer", View(Place.Restaurant, Mood.Evening, 1.3f,
            Other("keyboard", Keyboard, -580, -230, 420),
            Spot("printer", 40, -80, 640, 640, Pic(ThePrinter, 40, -90, 640), Pic(ThePrinter, 40, -90, 640).Wobbles(6, .1f), AsOne(new[] { -420, 40, 500 }.Select((x, i) => Pic(Gerald, 40, 130, 330).Moves(x, 300, .1f + i * .15f, .5f)))),
            Other("screen", Screen, 680, -190, 440)), "Our printer is always hungry."));

    // Its lids are heavy, and it yawns.
    static Node Sleepy(float x, float y, float size)
    {
        // One eye with its cheek, for at = -210 or 210. The numbers in a path count downwards and
        // those of an Oval upwards, so the lid's -70 is the height 70 of the eye's middle. The arc
        // has a radius of 96 over a width of 192, which is a half circle, and so it covers the
        // upper half of the eye, a little wider than its 90. The black part sits lower, at 40, and
        // looks out from under the lid. The cheek is further out, at 294.
        IEnumerable<Node> Eye(float at) =>
        [
            Oval(at, 70, 180, 180, Color.White), Oval(at, 40, 100, 100, Color.Ink), Cut($"M {at - 96} -70 A 96 96 0 0 1 {at + 96} -70 Z", 8, "#7FB4E8"), Oval(at * 1.4f, -70, 130, 70, "#FF9DB0"),
        ];
        // Side is -1 or 1 and mirrors each x, so both arms come from one description. The line
        // begins at 540, just outside the half width of 500, bends out towards 690 and ends at
        // 650. Its last -130 is upwards in a path, so the hand at height 150 covers the end of it.
        IEnumerable<Node> Arm(int side) => [Stroke($"M {side * 540} 20 Q {side * 690} 60 {side * 650} -130", 50, "#2E3350"), Oval(side * 650, 150, 100, 100, Color.White, "#C9D3E6")];
        // Everything is drawn for a computer 1000 wide and then scaled as a whole, because the
        // paths have fixed numbers: Sleepy(160, 0, 760) is scaled by .76. The arms stand before
        // the computer in the list, so they start from behind it, and the face goes into the
        // computer itself. The tongue follows the mouth, to lie upon it.
        return AsOne([.. Arm(-1), .. Arm(1), Computer(0, 0, 1000, lit, [.. Eye(-210), .. Eye(210), Oval(0, -150, 150, 180, "#6E1730"), Oval(0, -200, 90, 60, "#FF7D94")])]).Sized(size / 1000).At(x, y);
    }

    /// <summary>
    /// Takes its size straight and not by scaling, but is called with the same numbers as Sleepy in
    /// V7, so that the computer stays where it was when its screen goes dark. The writing follows
    /// the size: at 760 it is about 182 high and has 684 to fit in.
    /// </summary>
    static Node Asleep(float x, float y, float size) => Computer(x, y, size, black, Text("Zzz", size * .24f, 0, 0, size * .9f, color: "#7F8AC0", weight: 800));

    /// <summary>
    /// Built around 0, 0 and without a size of its own, so that the face it is put on decides where
    /// it goes. The two frames reach from 14 to 110 on either side, and the glass, 74 by 62 in 96
    /// by 84, leaves a dark rim of 11. The glass has the colour of a lit screen.
    /// </summary>
    static Node SquareEyes() => Group("square eyes", 0, 0, 0, 0,
        Flat("left", -62, 0, 96, 84, "#2E3350", 14).With(Flat("glass", 0, 0, 74, 62, lit, 8)),
        Flat("right", 62, 0, 96, 84, "#2E3350", 14).With(Flat("glass", 0, 0, 74, 62, lit, 8)));

    /// <summary>
    /// Jun wearing the glasses, with a fixed size and height so that he looks the same beside Mum
    /// and beside the computer. For the close view at size 1.55, V7 puts the glasses on by itself,
    /// with the same .02 and .1, and these should stay equal.
    /// </summary>
    static Node Jun(float x, Pose pose = Pose.Stand) => Friend("jun", x, pose, 1.05f, -400).OnFace(SquareEyes(), .02f, .1f);

    // The night sky in a window that stands open or not.
    static Node Night(float x, float y, float size, params IEnumerable<IPiece?> seen) => AsOne([Box(x, y, size, size, 20, "#1E2A5A", "#4656A8").Edged(20, "#F4F9FF"), Pic("🌙", x, y, size * .5f), .. seen]);

    /// <summary>
    /// Pages that add a choice with Or name their type, because a method can't be called on a bare
    /// new(…). Or takes a ready Spot, like the tired rabbit, or just a picture, like the book. In
    /// the question about eyes, the ears and the nose have one picture each, while the eyes have
    /// the telescope and the moon to follow. LooksFirst comes last in the code, but its four scenes
    /// hold what is needed for the questions: the tired computer, square eyes, saving the game and
    /// looking far away.
    /// </summary>
    public Node V7() => AskOnPages(new LookThenTap(), Place.Bedroom, "mum",
        new("What looks square after three hours of games?", "eyes", View(Place.Bedroom, Mood.Night, 1.9f,
            Spot("ears", -600, -60, 480, 700, Friend("jun", -600, Pose.Ears, 1.1f, -400)), Spot("eyes", 40, 0, 480, 700, Friend("jun", 40, Pose.Eyes, 1.1f, -400), Friend("jun", 40, Pose.UseATelescope, 1.35f, -400).FacingRight(), Night(640, 310, 330)), Spot("nose", 640, -60, 480, 700, Friend("jun", 640, Pose.Nose, 1.1f, -400))), "Yes. Let them look at the moon."),
        new QuestionPage("Who has worked all day and wants to sleep?", "computer", View(Place.Bedroom, Mood.Night, 1.5f,
            Spot("cat", -620, -150, 460, 480, AsOne(Pic("pillow", -620, -310, 460), Friend("🐈", -620, Pose.Sit, 1, -310).Feels(Feeling.Tired))),
            Spot("computer", 160, 0, 860, 700, Sleepy(160, 0, 760), Asleep(160, 0, 760), Pic("nightcap", 160, 350, 330).Comes(.1f))), "Good night, friend.").Or(Spot("rabbit", 0, -100, 420, 620, Friend("rabbit", 0, Pose.Hold, 1.15f, -400, "⚽").Feels(Feeling.Tired))),
        new QuestionPage("What must Jun save before he stops?", "game", View(Place.Bedroom, Mood.Night, 1.7f,
            Friend("jun", -660, Pose.Beg, 1.05f, -400), Other("ball", "⚽", 660),
            Spot("game", 60, -120, 600, 480, Pic("🎮", 60, -130, 520), Pic("🎮", 60, 330, 360).Moves(60, 160, .1f, .5f),
                Pic("open chest", 60, -170, 520))), "Right, or he'll have to begin again.").Or("📕"),
        new QuestionPage("We need fresh air! What should Dad open?", "window", View(Place.LivingRoom, Mood.Night, 1.4f,
            Friend("dad", -600, Pose.Point, 1.05f, -400), Other("umbrella", "☂️", 720, -190, 380),
            Spot("window", 100, 200, 560, 560, AsOne(Night(100, 190, 450), Near("window", 100, 200, 640)), Night(100, 200, 540), Near("curtain", -230, 200, 640),
                Near("curtain", 430, 200, 640).Mirrored(), Dragon(100, 10, .7f).Comes(.2f), Pic("💨", -230, 60, 260).Comes(.4f))), "Now we can breathe again!").Or("📕"))
        .LooksFirst(
            ([("🖥️ tired", "I'm so tired. If you press this button, I can sleep.")],
                View(Place.Bedroom, Mood.Night, 1.6f, Sleepy(160, 40, 1000), Oval(160, -305, 70, 70, "#57C568", "#3B9A4B"), Jun(-640))),
            ([("jun tired", "My eyes are square.")],
                View(Place.Bedroom, Mood.Night, 2, Friend("jun", 0, Pose.Head, 1.55f, -520).OnFace(SquareEyes(), .02f, .1f), Pic("🎮", 620, -230, 360))),
            ([("mum", "Save your game and turn it off.")],
                View(Place.Bedroom, Mood.Night, 1.4f, Friend("mum", -560, Pose.Point, 1.15f, -400), Jun(-30, Pose.Shrug), Sleepy(590, -60, 500))),
            ([("dad", "Look at something far away. Your eyes like that.")],
                View(Place.Bedroom, Mood.Night, 1.7f, Night(420, 130, 600, Pic("🐉", 520, 40, 130).Moves(330, 260, .3f, 2)),
                    Friend("dad", -130, Pose.Point, 1.1f, -400).FacingRight(), Friend("jun", -640, Pose.UseATelescope, 1.1f, -400).FacingRight())));

    /// <summary>
    /// Words and views are matched by place: "save" has the chest, "type" the keyboard with Snail
    /// dancing on it, and "click" the open cottage, whose door its sentence speaks of. All three
    /// lists of texts and views must be changed together. Keys is the picture for "type", which
    /// doesn't go through Taught.
    /// </summary>
    public Node V8() => SpellThem(
        (Taught("save", "Saved! Now you can go and play.", "Keep my picture for tomorrow!"), "eo"),
        (new("type", Keys, "Tap, tap, tap, and it's written.", "Write it with ten fingers."), "ai"),
        (Taught("click", "Click! And the door opens.", "Press the mouse once."), "eh")).AndThere(
            View(Place.Bedroom, Mood.Evening, 1.5f, Chest(130, -160, 640), Friend("pip", -560, Pose.Hush, 1.2f, -400)),
            View(Place.Room, Mood.Day, 2, Pic(Keyboard, 0, -230, 1300), Friend("snail", 0, Pose.Dance, 1.7f, -120)),
            View(Place.Room, Mood.Day, 1.4f, Friend("mouse", -330, Pose.Bow, 1.7f, -400), Near("open cottage", 380, 30, 860), Dragon(340, -380, .6f).Comes(.3f)))
        .Coloured("#2E3350", Color.White);

    /// <summary>
    /// Snail's letter isn't added afterwards but stands in each question's own scene, through
    /// Along. So the quiz is complete when it is made, and just the counter and the ending are put
    /// around it.
    /// </summary>
    public Node V9()
    {
        // The first argument of each Along is a word of the letter, and read in order they make
        // "Dear Snail, come to my party" and then the long row of y's up to "yyy!". Changing the
        // order of the questions breaks the letter. The choices keep to the right, from about -290
        // on, since the letter takes up the left. The moo, quack and squeak given to Or are all
        // drawn around x = 0, not at places of their own. In the sixth question the keys stand 116
        // apart, from 30 to 610.
        var quiz = AskOnPages(Place.Room, "mouse",
            new QuestionPage("When it's black, press its button, and it wakes up.", "screen", Along("Dear", Place.CampSite, 1.4f, Mood.Night,
                Spot("screen", 270, 0, 690, 600, AsOne(Computer(270, -40, 620, black), Oval(270, -252, 60, 60, "#57C568")), Screened(270, -40, 620), Dragon(270, -180, 1)))).Or(Keyboard, ThePrinter),
            new("How do I write a name? With your fingers you …", "type", Along("Snail,", Place.Beach, 1.3f, Mood.Evening,
                Spot("count", -170, -120, 400, 560, Friend("bear", -170, Pose.Count, 1, -400)),
                Spot("type", 310, -80, 500, 660, Friend("mouse", 330, Pose.Type, 1.7f, -400), Friend("mouse", 330, Pose.Type, 1.7f, -400), Panel("letter", 330, 330, 560, 160, paper, Text("Mouse", 100, 0, 0, 540, weight: 800)).Comes(.2f)),
                Spot("guitar", 790, -120, 320, 560, Friend("rabbit", 790, Pose.PlayTheGuitar, 1, -400)))),
            new QuestionPage("It's a drawer, but you can't put socks in it.", "folder", Along("come", Place.Bedroom, 1.5f, Mood.Night,
                Spot("folder", 320, -80, 560, 560, Pic(Folder, 320, -110, 580).Floating(), Pic("🧦", 260, 130, 300).Moves(640, 230, .3f, .7f).Turns(300, .3f, .7f),
                    Pic(Folder, 320, -110, 580).Wobbles(7, .2f).Floating()))).Or("chest-of-drawers", Keyboard),
            new QuestionPage("A cow says moo, a duck says quack. What does a computer mouse say?", "click", Along("to", Place.Farm, 1.4f, Mood.Day,
                Spot("click", 330, -60, 500, 660, Pic("🖱️", 330, -180, 460), Friend("mei", 220, Pose.Mouth, 1.1f, -400).Feels(Feeling.Surprised),
                    Friend("mouse", 640, Pose.Bow, 1.5f, -400).Sounds("fx:pop", .2f)))).Or(
                Spot("moo", 0, -60, 500, 660, Friend("🐄", 0, Pose.Stand, 1.25f, -400)), Spot("quack", 0, -60, 500, 660, Pic("🦆", 0, -180, 480)), Spot("squeak", 0, -60, 500, 660, Friend("mouse", 0, Pose.Sing, 1.5f, -400))),
            new QuestionPage("Rabbit was sitting in a mountain of paper. Where did it all come from?", "printer", Along("my", Place.Hills, 1.3f, Mood.Evening,
                Other("scissors", "✂️", -250, -260, 280), Other("screen", Screen, 20, -260, 290),
                Spot("printer", 520, -100, 640, 600, Pic(ThePrinter, 480, -120, 600), Pic(ThePrinter, 400, 30, 460).Wobbles(6, .1f),
                    Friend("rabbit", 760, Pose.Cheer, 1.15f, -330).Feels(Feeling.Scared), Papers(330)))),
            new QuestionPage("Q, W, E, R, T, Y! Where do you find us?", "keyboard", Along("party", Place.Library, 1.4f, Mood.Day,
                Spot("keyboard", 320, -150, 720, 500, Pic(Keyboard, 320, -160, 700).Floating(), Pic(Keyboard, 320, -160, 700).Floating(),
                    AsOne("QWERTY".Select((letter, i) => Panel("key", 30 + i * 116, -60, 108, 108, Color.White,
                        Text($"{letter}", 84, 0, 0, 100, weight: 800)).Moves(30 + i * 116, 200 + i % 2 * 60, .1f + i * .07f, .4f)))),
                Other("printer", ThePrinter, 820, -250, 280))).Or("🎹"),
            new QuestionPage("Tomorrow Pip wants to go on drawing. What must she do today?", "save", Along("yyyyy", Place.Bedroom, 1.3f, Mood.Evening,
                Friend("pip", -290, Pose.Hold, 1.05f, -400, Gerald).Feels(Feeling.Tired), Spot("save", 220, -110, 520, 560, Pic("open chest", 220, -140, 560), Chest(220, -140, 560), Pic("💤", 420, 250, 200).Comes(.3f)), Greedy(730, -170, 460))),
            new QuestionPage("Fox stepped on this picture. He doesn't want it any more.", "delete", Along("yyyyy", Place.Park, 1.4f, Mood.Day,
                Friend("fox", -270, Pose.Hold, 1.15f, -400, Print).Feels(Feeling.Shy),
                Spot("delete", 240, -110, 460, 560, Bin(240, -150, 500), Pic(Print, 240, 300, 300).Moves(240, 60, .1f, .4f).Leaves(.5f),
                    Bin(240, -150, 500).Wobbles(6, .5f), Pic("💨", 240, 200, 260).Comes(.6f)),
                Other("save", "open chest", 730, -180, 440))).Or(ThePrinter),
            new QuestionPage("All Pip's dragons live together in one place on the computer.", "folder", Along("yyyyy", Place.Castle, 1.2f, Mood.Evening,
                Spot("folder", 320, -60, 660, 640, Pic(Folder, 320, -100, 640).Floating(), Dragon(110, -60, .75f).Comes(.1f), Dragon(320, 0, .85f).Comes(.2f),
                    Dragon(530, -60, .75f).Comes(.3f), Pic(Folder, 320, -140, 620).Floating()))).Or(Keyboard, ThePrinter),
            new QuestionPage("Mouse hopped from A to Y. Where was she?", "keyboard", Along("yyy!", Place.River, 1.3f, Mood.Night,
                Spot("keyboard", 320, -130, 760, 500, Pic(Keyboard, 320, -170, 720).Floating(), Pic(Keyboard, 320, -170, 720).Floating(), Friend("mouse", 110, Pose.Jump, 1.2f, -190).Moves(540, -190, .1f, 1)))).Or("🎹", ThePrinter));
        // It was a long letter.
        return WithCounter(quiz, quiz.Get<CardQuizPart>()!,
            View(Place.Party, Mood.Night, 1.4f, Pic("🎂", 230, -110, 600), Friend("fox", 730, Pose.SitOnTheGround, 1.25f, -400, wears: "paper-crown").Feels(Feeling.Asleep),
                Friend("mouse", 60, Pose.SitOnTheGround, .95f, -400).Feels(Feeling.Asleep), Friend("snail", -430, Pose.Cheer, 1.7f, -400)))
            .Ends("snail", "I've finished the letter! Am I late?");
    }

    // Wherever Snail is, the letter goes on under her.
    static Node Along(string word, Place place, float zoom, Mood hour, params IEnumerable<IPiece?> with) => View(place, hour, zoom,
    [
        // Nothing stands before her letter.
        .. with, Cut("M -980 250 L -550 250 Q -480 262 -520 300 L -570 372 L -980 372 Z", 10, paper), Text(word, 110, -730, -312, 420, weight: 800),
        Friend("snail", -730, Pose.Read, 1.05f, -256).FacingRight(),
    ]);

    /// <summary>
    /// The slant is i * 29 % 50 - 25, so -25, 4, -17 for the first three and never beyond 25, and
    /// it is the same each time. Light and darker sheets take turns, which keeps them apart where
    /// they lie on each other. V9 puts the heap after Rabbit in the list, so that he seems to sit
    /// in it.
    /// </summary>
    static Node Papers(float y) => AsOne(InRows(8, 4, 190, 120, 400, -y).Select((at, i) => Box(at.X, at.Y, 270, 180, 14, i % 2 == 0 ? paper : "#E8EDF6").Turned(i * 29 % 50 - 25)));
}
