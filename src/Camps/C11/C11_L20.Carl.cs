/*
 * Builds four exercises of a lesson about the internet and strangers, V4, V5, V7 and V9, along
 * with a set of question pages in Screens. A page joins a question, the name of the right answer
 * and a View, and in the tapping pages the right answer is the Spot with that same name. What
 * follows a Spot's first picture is the scene after the answer, where an Instead names the node
 * that gives way. Someone and Window build pieces for these scenes, and Words, from the same
 * class, supplies the texts and pictures for V5 and V9.
 */
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Carl always tries it again, and everybody knows him by his moustache.
public sealed partial class C11_L20
{
    /// <summary>
    /// A choice that looks the same before and after it is tapped, used here for wrong answers. The
    /// copy gives the second state a node of its own. The x places only the area, and who brings
    /// its own position: with x -580 the area runs from -790 to -370, which takes in both Mum at
    /// -700 and Jun at -390.
    /// </summary>
    static Node Someone(string name, float x, Node who) => Spot(name, x, -110, 420, 600, who, who.Copy());

    // What is asked about on the computer's screen.
    static QuestionPage[] Screens()
    {
        // Held in a variable because the third page needs the very same node twice, once in its
        // View and once in Instead. A second call of Friend would make another owl, and Instead
        // would then name one that isn't in the scene.
        var owl = Friend("owl", -560, Pose.Hold, 1.3f, -400, Diary);
        // In each page the second text must equal the name of one Spot in its View, and the Other
        // pieces are the wrong choices. The picture before and the one after share a centre, as
        // with the closed and the open door at 60, so that the thing seems to change where it is.
        // On the diary page the refusing owl takes the exact position and size of the first one
        // for the same reason.
        return
        [
            new("Pip wants to know how old turtles get. What does she do?", "search", View(Place.Beach, 1.4f, Mood.Day,
                Friend("pip", -730, Pose.Think, 1.2f, -400).FacingRight(), Plank(195, -335, 1430, 56), AsOne(SideBySide(2, 1240).Select(x => Box(195 + x, -385, 44, 70, 10, "#B97F4A"))),
                Other("sleep", "pillow", -320, -130, 360), Spot("search", 195, -60, 500, 500, Pic(Search, 195, -60, 500).Floating(), Laptop(195, -60, 600, Pic("🐢", -70, 0, 300), Pic("🎂", 180, -20, 180))), Other("eat", "🍕", 720, -130, 360))),
            new("It opens the next page like a door.", "link", View(Place.Hills, 1.5f, Mood.Evening,
                Other("wall", "🧱", -620), Spot("link", 60, -60, 520, 700, Door(60, isOpen: false), Door(60, isOpen: true)), Other("lock", "🔒", 660))),
            new("Owl doesn't show it to everybody.", "private", View(Place.Bedroom, 1.5f, Mood.Evening, owl,
                Other("ball", "⚽", -60), Spot("private", 300, -120, 440, 520, Pic(Diary, 300, -150, 480), new Instead { of = owl }, Friend("owl", -560, Pose.Refuse, 1.3f, -400), Friend("fox", 280, Pose.Eyes, 1.1f, -400).Feels(Feeling.Content), Pic(Diary, -300, -235, 320)), Other("hat", "🎩", 780))),
            new("It joins all our computers.", "internet", View(Place.Space, 1.3f, Mood.Day,
                Other("ball", "🏀", -600), Spot("internet", 40, 40, 860, 860, Pic(Internet, 40, 40, 940).Floating(), Pic(Internet, 40, 40, 940).Floating().Wobbles(7, .2f).Wobbles(7, .7f).Wobbles(7, 1.2f)), Other("rocket", "🚀", 680))),
            new("A whole page about the biggest animal!", "website", View(Place.OpenSea, 1.2f, Mood.Day,
                Other("fish", "🐠", -600, 0), Spot("website", 40, 40, 620, 800, Pic(Website, 40, 40, 780).Floating(), Pic(LeftPage, 40, 40, 900).Floating(), Pic("🐋", 40, -20, 430).Floating().Grows(1.45f, .1f, .7f)), Other("crab", "🦀", 700, -100))),
        ];
    }

    /// <summary>Jun's room from outside. He can draw his curtains before anybody's nose.</summary>
    static Node Window(float x, bool closes)
    {
        // The room is 56 smaller than its frame in both directions, which leaves 28 on each side,
        // just the width of the white edge. Its mask cuts off whatever of the curtains reaches
        // past the glass. Positions inside the group count from its own centre, so Jun is at 0 and
        // not at x. The flowers and the sill come after the room and therefore stand in front of
        // it.
        return AsOne(Box(x, 80, 680, 640, 20, "#FFE3A6", "#F5B65C").Edged(28, Color.White), Group("room", x, 80, 624, 584, new Mask { Radius = 10 },
            Friend("jun", 0, closes ? Pose.Stand : Pose.Wave, .98f, -325), Curtain(-1), Curtain(1), Box(0, 275, 620, 26, 8, "#B97F4A")), AsOne(SideBySide(6, 112).Select((at, i) => Pic(i % 2 == 0 ? "🌷" : "🌼", x + at, -190, 130).Floating())), Box(x, -268, 760, 90, 20, "#D9A06B", "#A9704A"));

        // One half of the curtains, with side -1 for the left and 1 for the right. The sign
        // mirrors both the folds and the place where they hang, so one formula serves for the two.
        Node Curtain(int side)
        {
            // Folds are 74 wide but only 62 apart, so they overlap by 12 and no gap shows. The
            // innermost is centred at 32 and reaches 5 past the middle, so closed halves overlap
            // by 10. Hanging 235 further out, each half starts 230 from the middle, and 460 of the
            // window stays open.
            var folds = AsOne(Enumerable.Range(0, 5).Select(i => Box(side * (32 + i * 62), -10, 74, 580, 30, i % 2 == 0 ? "#FF9DAE" : "#F2748C", "#D9506C"))).At(side * 235, 0);
            // The folds already carry their closed positions, so closing means moving the whole
            // half from 235 back to 0. Without closes it simply stays drawn aside.
            return closes ? folds.Moves(0, 0, .1f, .7f) : folds;
        }
    }

    /// <summary>
    /// The questions lean on the story given to LooksFirst at the end: the message from a man Jun
    /// doesn't know, Mum's words about the address, and the cat with wings that Mei checks. Whoever
    /// changes one of those scenes has to look at the question that asks about it, too.
    /// </summary>
    public Node V4()
    {
        // Both are in the View of the second question and are named again by Instead when it is
        // answered. The new window and the new Carl get the same x and size, so only the curtains
        // and his face seem to change.
        Node window = Window(120, closes: false), carl = Carl(-530, Pose.Eyes, .95f, -400);
        // The first page spells out QuestionPage because Then is called on it, and a bare new has
        // no type to take from its surroundings there. The other pages can leave the name out. The
        // second question has two Insteads, since its answer changes two separate things at once,
        // while the pieces after them are simply added to the scene.
        return AskOnPages(new LookThenTap(), Place.Street, "mum",
        new QuestionPage("Jun has never met him, and he asks about his house.", "stranger", View(Place.Street, 1.4f, Mood.Evening,
            Someone("mum", -580, AsOne(Friend("mum", -700, Pose.Think, 1.1f, -390).FacingRight(), Friend("jun", -390, Pose.Point, .95f, -400).FacingRight())),
            Spot("stranger", 150, -80, 480, 700, Carl(150, Pose.Ask, 1.05f, -400)),
            Someone("grandpa", 690, Friend("grandpa", 690, Pose.Think, 1.05f, -400))), "Right. Jun told me at once.")
            .Then(View(Place.Street, 1.5f, Mood.Evening, Together("jun", Pose.Whisper, "mum", -480, 1.15f, -400), Carl(230, Pose.Shoulders, .95f, -400), Friend("👮", 680, Pose.Point, 1, -400))),
        new("Your street and your school aren't for everybody. They're …", "private", View(Place.Garden, 1.3f, Mood.Evening, Box(0, 160, 2000, 1000, 0, "#FFE6BF", "#F3CB95"), Box(0, -330, 2000, 60, 10, "#C98E5C"),
            window, carl, Other("for everybody", "📣", -810, -250, 280),
            Spot("private", 740, -200, 390, 440, Pic(Private, 740, -200, 390), new Instead { of = window }, new Instead { of = carl }, Window(120, closes: true), Pic("🔒", 120, 60, 330).Floating().Comes(.8f), Carl(-530, Pose.Mouth, .95f, -400).Feels(Feeling.Surprised))), "Yes. Close the curtains, Jun!"),
        new("How did Mei find out about the cat?", "search", View(Place.Park, 1.6f, Mood.Evening,
            Other("duck", "🦆", -620, -230, 330),
            Spot("search", 30, -80, 760, 640, AsOne(Friend("mei", -230, Pose.Hold, 1.15f, -400, Search), Pic(WingedCat, 320, -150, 430)), Friend("mei", -230, Pose.Laugh, 1.15f, -400), Friend("🐈", 270, Pose.Sit, 1, -400), Pic("🪽", 130, -60, 230).Floating().Moves(90, -300, .1f, .5f), Pic("🪽", 420, -60, 230).Floating().Moves(480, -300, .3f, .5f)),
            Other("ball", "⚽", 720, -260, 280)), "She checked. Somebody has glued them on!"))
        .LooksFirst(
            ([("zarir", "Jun, a message! \"Hi! Where do you live?\"")],
                View(Place.Street, 1.4f, Mood.Day, Carl(640, Pose.Eyes, 1, -330), Near("bush", 660, -230, 620), Friend("zarir", -330, Pose.Hold, 1.3f, -400, Message), Friend("jun", 130, Pose.Think, 1.15f, -400))),
            ([("jun", "I don't know you. I'm going to ask Mum.")],
                View(Place.Kitchen, 1.4f, Mood.Day, Friend("mum", 420, Pose.Cook, 1.15f, -400), Friend("jun", -800, Pose.Run, 1.2f, -400).Walks(-360, .2f))),
            ([("mum", "You were right not to answer. Our address is private.")],
                View(Place.Garden, 1.3f, Mood.Evening, Near("cottage", 420, 40, 900), Pic("🔒", 420, -170, 400).Floating().Comes(.8f), Together("mum", Pose.Hug, "jun", -420, 1.15f, -400))),
            ([("zarir happy", "Look at my photo! A cat with wings!")],
                View(Place.Park, 1.5f, Mood.Day, Friend("zarir", -520, Pose.Cheer, 1.3f, -400), Panel("photo", 330, 40, 960, 590, Color.White, Photo(Page(Place.Hills, Pic(WingedCat, 0, 0, 1500)), 0, 0, 910)).Turned(4))),
            ([("mei", "Can that be true? I'll check … No, they're glued on.")],
                View(Place.Park, 1.7f, Mood.Day, Pic("🪽", 140, -130, 400).Floating().Turns(-40, .6f, .6f), Pic("🪽", 600, -130, 400).Mirrored().Floating(), Friend("🐈", 370, Pose.Sit, 1.5f, -400), Box(200, -190, 120, 40, 6, "#FFE27A").Turned(20), Box(540, -190, 120, 40, 6, "#FFE27A").Turned(-20), Friend("mei", -440, Pose.Hold, 1.35f, -410, Search))));
    }

    /// <summary>
    /// Seven words to read, each beside a picture. The nodes are made first because each is used
    /// twice, in the View of its page and in the Instead that removes it. Things that have to
    /// disappear together are joined with AsOne, like Carl, the bush, Mum and Mei in hiding, so
    /// that one Instead is enough for them all.
    /// </summary>
    public Node V5()
    {
        // They wait for what the word means.
        Node mouse = AsOne(Friend("mouse", -480, Pose.PointUp, 1.5f, -400), Pic(Link, 40, -20, 560).Floating()), penguin = AsOne(Friend("🐧", -60, Pose.Stand, 1.5f, -400), Friend("mei", -600, Pose.Think, 1.15f, -400)),
            fox = Friend("fox", -470, Pose.Type, 1.2f, -400), fin = AsOne(Pic("🐋", 60, -300, 620).Floating(), Near("swell", 60, -420, 900)),
            asks = AsOne(Friend("snail", -60, Pose.Stand, 1.7f, -400), Carl(-640, Pose.Ask, .95f, -400)), hiding = AsOne(Carl(180, Pose.Stand, .72f, -335).Floating(), Near("bush", 110, -130, 1000), Together("mum", Pose.Hug, "mei", -640, 1.05f, -400));
        // ToRead takes the right word, the three words on offer, the question, the sentence that
        // follows and the View, and then whatever appears after the answer. The right word must be
        // among the three, and its position changes from page to page, so it can't be learnt by
        // place. The internet page has no Instead: its second OnWall has the same position and
        // width as the first and covers it. On the link page the snowy View comes before the
        // penguins, because it would hide them if it came later.
        return AskOnPages(Place.Beach, "mei",
            ToRead("website", ["website", "internet", "password"], "A whale! On which page can Mei read about it?", "This website is all about whales.",
                View(Place.Beach, 1.3f, Mood.Day, fin, Friend("mei", -680, Pose.Point, 1.25f, -400).FacingRight()),
                new Instead { of = fin }, Pic(LeftPage, -60, 60, 760).Floating().Comes(.1f), Pic("🐋", -60, 0, 500).Floating().Bobs(0, 40, .3f).Comes(.3f), Pic("💦", 340, 250, 300).Floating().Comes(.6f)),
            ToRead("link", ["search", "link", "private"], "Touch the blue word, and whoosh! What is it?", "Touch the link, and you're with the penguins.",
                View(Place.Night, 1.4f, Mood.Night, mouse),
                new Instead { of = mouse }, View(Place.Snow, 1.5f, Mood.Day), Friend("🐧", -620, Pose.Cheer, 1.2f, -400), Friend("mouse", -210, Pose.Jump, 1.4f, -400), Friend("🐧", 220, Pose.Wave, 1.3f, -400)),
            ToRead("internet", ["link", "stranger", "internet"], "Fox's computer talks to all the others. Through what?", "Not everything on the internet is true.",
                View(Place.Room, 1.5f, Mood.Evening, OnWall(30, 900, Pic(Computers, 30, 130, 640).Floating()), Friend("fox", -760, Pose.Type, .95f, -400)),
                OnWall(30, 900, Pic(WingedCat, 30, 130, 600).Floating().Bobs(0, 60, .1f))),
            ToRead("search", ["private", "search", "website"], "Can penguins fly? Mei doesn't know. What does she do?", "I'll search and check … No, they can't!",
                View(Place.Snow, 1.3f, Mood.Day, Near("fir snow", -860, 60, 900), penguin),
                new Instead { of = penguin }, Friend("mei", -600, Pose.Hold, 1.15f, -400, Search), Friend("🐧", -210, Pose.Stand, 1.3f, 60).FacingRight().Turned(-85).Meant().Moves(-210, -210, .2f, .3f), Pic("💫", 330, 60, 220).Floating().Comes(.7f)),
            ToRead("private", ["internet", "private", "search"], "Carl asks Snail where she lives. But that's …", "My street is private!",
                View(Place.Street, 1.5f, Mood.Day, asks),
                new Instead { of = asks }, Friend("snail", -60, Pose.Hold, 1.7f, -400), Pic("🔒", -20, -170, 210).Floating().Comes(.1f), Carl(-640, Pose.Shoulders, .95f, -400)),
            ToRead("password", ["website", "link", "password"], "Twelve letters that nobody may see! What's Fox typing?", "My password has twelve letters. That's all I'll say!",
                View(Place.Bedroom, 1.4f, Mood.Night, fox, Friend("bear", 200, Pose.Eyes, 1.05f, -400).Feels(Feeling.Content)),
                new Instead { of = fox }, Friend("fox", -470, Pose.Mouth, 1.15f, -400), Panel("password", -60, 415, 900, 130, Color.White, Text("************", 130, 0, -24, 860, weight: 800)).Comes(.1f)),
            ToRead("stranger", ["password", "internet", "stranger"], "Half a hat behind the bush! Mei has never met him. He's a …", "No, thank you! He's a stranger, and Mum is here.",
                View(Place.Park, 1.4f, Mood.Day, hiding),
                new Instead { of = hiding }, Friend("mum", -720, Pose.Refuse, 1.1f, -400).FacingRight(), Friend("mei", -400, Pose.Refuse, .95f, -400).FacingRight(), Carl(210, Pose.Shoulders, .95f, -380)))
            .WithPictures([.. Words.Select(word => (word.Text, word.Picture))], .8f);
    }

    // Fox sings in the bath, and whatever is asked for gets wet.
    public Node V7()
    {
        // Kept in a variable for the last question, where Instead takes this sofa away and another
        // stands in its place, 90 higher and tilted by 12, as if the mouse had lifted it.
        var sofa = Near("sofa", -100, -150, 1000);
        // Bare names the furniture that a View should do without. The sofa page needs it because
        // it brings a sofa of its own that can be lifted, and two of the bath pages bring a bath
        // with somebody or something in it. On Carl's page the dark screen has the same centre and
        // size, 790 by 660, as the cave before it, so nothing of him is left at the edges.
        return AskOnPages(new LookThenTap(), Place.Bathroom, "jun",
        new("What's on the moon? How old are turtles? Where does Jun look?", "internet", View(Place.Bathroom, 1.4f, Mood.Day,
            Friend("jun", -700, Pose.Think, 1.05f, -400).FacingRight(), Other("towel", "towel", -400, -250, 290), Spot("internet", 180, -90, 720, 560, Laptop(180, -90, 720, Pic(Internet, 0, 0, 330), Pic("🌕", -240, 80, 170), Pic("🐢", 240, 80, 170)),
                Laptop(180, -90, 720, Pic(Internet, 0, 0, 330)), Pic("🌕", -60, -10, 170).Floating().Moves(-170, 300, .1f, .6f).Grows(2, .1f, .6f), Pic("🐢", 420, -10, 170).Floating().Moves(540, 290, .3f, .6f).Grows(2, .3f, .6f), Friend("owl", 180, Pose.Cheer, .6f, 130).Meant()), Other("duck", "rubber-duck", 780))
            .Bare(Furnishing.Bath), "But ask Owl, too."),
        new("Fox sang it in the bath. Now he needs a new one.", "password", View(Place.Bathroom, 1.6f, Mood.Day,
            Other("soap", "🧼", 800, -240, 290), Spot("password", 130, 20, 1000, 800, AsOne(Bath(130, -210, 1000, Friend("fox", 130, Pose.Sing, 1.25f, -340)), Pill("tip", 470, 170, 70, 60, Color.White), Pill("bubble", 670, 300, 400, 320, Color.White), Pic(Password, 670, 300, 260)),
                Bath(130, -210, 1000, Friend("fox", 130, Pose.Mouth, 1.25f, -340)), Pic("🫧", 560, 300, 330).Floating().Comes(.1f), Friend("mouse", -640, Pose.Listen, 1.3f, -400).Comes(.3f))).Bare(Furnishing.Bath), "You shouldn't sing it, Fox!"),
        new("Who was Carl?", "stranger", View(Place.LivingRoom, 1.4f, Mood.Evening,
            Someone("jun", -660, Friend("jun", -660, Pose.Point, 1.1f, -400).FacingRight()),
            // He is only on a screen, and that can be turned off.
            Spot("stranger", 30, 130, 840, 710, OnWall(30, 840, Group("", 30, 130, 790, 660, new Mask { Radius = 26 }, Landscape(new(Place.Cave), .7f), Carl(0, Pose.Wave, .8f, -310))),
                OnWall(30, 840, Box(30, 130, 790, 660, 26, "#2A3042"), Pic("🔒", 30, 130, 300).Floating().Comes(.2f))),
            Someone("mum", 720, Friend("mum", 720, Pose.Think, 1.05f, -400))), "A stranger with a big hat. Click, and he's gone!"),
        new("Jun loves dinosaurs. On what page can he read about them?", "website", View(Place.Bathroom, 1.5f, Mood.Day,
            Other("duck", "rubber-duck", -660), Spot("website", 130, 0, 1000, 800, Bath(130, -210, 1000, Pic(Dinosaurs, 130, 60, 640).Floating()), Bath(130, -210, 1000, Pic("🦕", 130, 90, 820).Floating().Bobs(0, 60, .1f)), Pic("💦", -480, 130, 280).Floating().Comes(.3f), Pic("💦", 660, 250, 330).Floating().Comes(.4f))).Bare(Furnishing.Bath), "A dinosaur website! Now it's all wet."),
        new("You lose a sock, or you want to find a word. What do you do?", "search", View(Place.LivingRoom, 1.5f, Mood.Evening, sofa,
            Someone("sing", -700, Friend("fox", -700, Pose.Sing, 1, -400)), Spot("search", 30, -90, 620, 640, AsOne(Friend("mouse", 20, Pose.PointUp, 1.4f, -405), Pic(Search, 270, -130, 380).Floating()),
                // She lifts it on her back, and her tail sticks out.
                new Instead { of = sofa }, Friend("mouse", 230, Pose.Crawl, 1.4f, -385, "🧦").FacingRight(), Near("sofa", -100, -60, 1000).Turned(12),
                Stroke("M 84 268 C 30 296 -20 306 -75 322 S -150 392 -215 376 S -270 326 -312 352", 20, "#F58FA3")),
            Someone("eat", 800, Friend("panda", 800, Pose.Eat, .8f, -400))).Bare(Furnishing.Sofa), "Look under the sofa first."));
    }

    /// <summary>
    /// Ten questions, and a door at the left that gets a lock for each. The number ten is written
    /// again in both calls of InRows below, so a question more or less means changing those as
    /// well. The words password and private are each asked twice, with other pictures and other
    /// wrong choices the second time.
    /// </summary>
    public Node V9()
    {
        // The pair is centred near x: Parents(240) puts Mum at 110 and Dad at 390. After the
        // answer they are built one by one instead, at -20 and 500, to make room for Jun between
        // them.
        Node Parents(float x) => AsOne(Friend("mum", x - 130, Pose.Wave, .95f, -400), Friend("dad", x + 150, Pose.Stand, .95f, -400));
        // The other words, as the child knows them.
        Node Known(string word, float x) => Other(word, Words.First(known => known.Text == word).Picture, x, -170, 390);
        // Known looks a wrong choice up in Words by its exact text, and First throws if there is
        // no such word, so a renamed word has to be renamed here as well. The last two pages use
        // Other in place of Known for website, to show it with the dinosaurs or the rockets
        // instead of its usual picture.
        var quiz = AskOnPages(Place.Night, "fox",
            new("You shouldn't tell anyone. It opens your computer.", "password", View(Place.Bedroom, 1.5f, Mood.Day,
                Known("website", -420), Spot("password", 150, -70, 480, 500, Pic(Password, 150, -60, 500).Floating(), Friend("fox", 150, Pose.Stand, 1.3f, -400).OnFace(Pic("🔒", 0, 0, 0), .26f, .46f)), Known("search", 720))),
            new("If a stranger writes to you, who should know?", "parents", View(Place.LivingRoom, 1.4f, Mood.Evening,
                Someone("fox", -460, Friend("fox", -460, Pose.Wave, .85f, -400)), Spot("parents", 240, -90, 620, 640, Parents(240), Friend("mum", -20, Pose.Clap, .95f, -400), Friend("jun", 245, Pose.Cheer, .8f, -400), Friend("dad", 500, Pose.Stand, .95f, -400)), Other("cat", "🐈", 815, -220, 290))),
            new("A million computers, one big net!", "internet", View(Place.Space, 1.3f, Mood.Day,
                Known("private", -420), Spot("internet", 170, 20, 600, 600, Pic(Computers, 170, 20, 640).Floating(), Pic(Internet, 170, 20, 620).Floating().Grows(1.15f, .1f, .4f).Wobbles(7, .6f).Wobbles(7, 1.2f)), Known("password", 720))),
            new("One touch, and you're on the moon's page.", "link", View(Place.Beach, 1.4f, Mood.Day,
                Known("password", -450), Spot("link", 180, -60, 520, 700, Door(180, isOpen: false, "moon"), Door(180, isOpen: true, "moon")), Someone("stranger", 710, Carl(710, Pose.Wave, .85f)))),
            new("Carl says he's your friend, but you've never met.", "stranger", View(Place.Street, 1.5f, Mood.Night,
                Someone("owl", -430, Friend("owl", -430, Pose.Refuse, 1, -400)), Spot("stranger", 150, -60, 460, 700, Carl(150, Pose.Wave, 1.05f, -400), Carl(150, Pose.Shoulders, 1.05f, -400), Pic("💌", 470, -290, 240).Floating().Turns(200, .2f, .6f)), Someone("rabbit", 720, Friend("rabbit", 720, Pose.Mouth, 1, -400)))),
            new("A cat with wings? Before you believe it, you …", "search", View(Place.Hills, 1.4f, Mood.Day,
                Known("password", -430), Spot("search", 230, -80, 700, 620, AsOne(Friend("mei", 60, Pose.Hold, 1.1f, -400, Search), Pic(WingedCat, 440, -160, 430)), Friend("mei", 60, Pose.Laugh, 1.1f, -400), Friend("🐈", 440, Pose.Sit, .95f, -400), Pic("🪽", 270, -320, 190), Pic("🪽", 620, -320, 190)))),
            new("Your address isn't for everyone. It's …", "private", View(Place.Garden, 1.3f, Mood.Evening,
                Known("internet", -420), Spot("private", 190, 0, 600, 780, Near("cottage", 190, 10, 820), Near("cottage", 190, 10, 820), Pic("🔒", 190, -190, 400).Comes(.1f)), Known("website", 740))),
            new("It has a title, a picture, and a lot about rockets.", "website", View(Place.Room, 1.3f, Mood.Evening,
                Known("password", -450), Spot("website", 140, 0, 700, 560, Laptop(140, -10, 700, Pic(Rockets, 0, 0, 390)), Laptop(140, -10, 700, Pic(Rockets, 0, 0, 390)), Pic("🚀", 140, 0, 250).Floating().Moves(640, 230, .1f, .7f).Grows(1.5f, .1f, .7f), Pic("💨", 425, 40, 170).Floating().Comes(.6f)), Known("search", 780))),
            new("\"Chicken soup\", \"tomato soup\": what did Fox tell everybody?", "password", View(Place.Kitchen, 1.6f, Mood.Day,
                Known("search", -420), Spot("password", 160, -60, 480, 480, Pic(Password, 160, -50, 500).Floating(), Friend("fox", 160, Pose.Eat, 1.2f, -400, "soup").Feels(Feeling.Shy)), Other("website", Dinosaurs, 720, -170, 390))),
            new("Fox's diary! Bear may not read it. It's …", "private", View(Place.Bedroom, 1.5f, Mood.Night,
                Known("internet", -420), Spot("private", 160, -70, 460, 560, Pic(Diary, 160, -110, 540), Friend("fox", 10, Pose.Hold, 1.1f, -400, Diary), Friend("bear", 385, Pose.Eyes, 1.05f, -400).Feels(Feeling.Content)), Other("website", Rockets, 765, -170, 390))));
        // With each answer Fox puts one more lock on his door, until he can't get in himself.
        const float x = -775;
        // The door goes in with 0, so it is there before the first answer, and it is added ahead
        // of the locks so that they lie on it. At -775 it keeps to the left of the choices, the
        // leftmost of which is centred at -460.
        quiz.Add(Group("door", 0, 0, 0, 0, Near("door", x, -60, 700)).With(0));
        // Index starts at 0 but the door already has that number, so lock 0 gets 1 and lock 9 gets
        // 10, one for each question. They hang in five rows of two, 110 apart across and 116 apart
        // in height, around the same centre as the door.
        foreach (var (i, at) in InRows(10, 2, 110, 116, x, -60).Index()) quiz.Add(Group($"lock {i}", at.X, at.Y, 0, 0, Pic("🔒", 0, 0, 104).Floating()).With(i + 1));
        // The exclamation mark only quiets the compiler, so this counts on AskOnPages having put a
        // CardQuizPart into the quiz. The closing picture shows the same ten locks in the same
        // rows, on a door of 860 instead of 700 and with wider gaps to match.
        return WithCounter(quiz, quiz.Get<CardQuizPart>()!,
            View(Place.Street, 1.5f, Mood.Night, [Near("door", 260, 0, 860), .. InRows(10, 2, 160, 150, 260, 0).Select(at => Pic("🔒", at.X, at.Y, 150).Floating()), Friend("fox", -330, Pose.Head, 1.25f, -400).FacingRight(), Carl(640, Pose.Laugh, .9f, -400)]))
            .Ends("fox", "Knock, knock! The password is … I won't say it!");
    }
}
