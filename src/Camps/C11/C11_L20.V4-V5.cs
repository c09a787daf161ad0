/*
 * Builds question pages that are answered inside a picture or by choosing a word, and each right
 * answer changes the scene. A page names its answer by a key, and the view holds a Spot with that
 * key among things that are wrong. What should vanish from the view is kept in a variable, so that
 * the view and an Instead can point to the same Node. Screens, V4 and V5 all work in this way, and
 * Window draws Jun's window for V4 both before and after the answer.
 */
namespace Kestova.Camps;

// Carl always tries it again, and everybody knows him by his moustache.
public sealed partial class C11_L20
{
    // What is asked about on the computer's screen.
    static QuestionPage[] Screens()
    {
        // Kept in a variable because the page for "private" needs the same Node twice: once in its
        // view and once in Instead. The refusing owl stands at the same -560, 1.3 and -400, so the
        // owl seems to change its pose and doesn't appear twice.
        var owl = Friend("owl", -560, Pose.Think, 1.3f, -400);
        // Each page has one Spot, named like the answer, and two Others that are wrong. In a Spot
        // the position and size come first, then the picture to be found, then what follows a
        // right answer: the closed door is found and the open one follows. If you rename an
        // answer, rename its Spot as well.
        return
        [
            new("Pip wants to know how old turtles get. What should she do?", "search", View(Place.Beach, Mood.Day, 1.4f,
                Friend("pip", -730, Pose.Think, 1.2f, -400).FacingRight(), Plank(195, -335, 1430, 56), AsOne(SideBySide(2, 1240).Select(x => Box(195 + x, -385, 44, 70, 10, "#B97F4A"))),
                Other("key", "🔑", -320, -130, 380), Other("camera", "📷", 170, -130, 400), Spot("search", 650, -110, 420, 420, Pic(Search, 650, -110, 400).Floating(), Laptop(600, -60, 600, Pic("🐢", -70, 0, 300), Pic("🎂", 180, -20, 180))))),
            new("One click on it, and you're on the next page.", "link", View(Place.Hills, Mood.Evening, 1.5f,
                Other("private", Private, -620, -170, 440), Other("password", Password, -60, -170, 440), Spot("link", 560, -60, 520, 700, Door(560, isOpen: false), Door(560, isOpen: true)))),
            new("I don't show it to everybody.", "private", View(Place.Bedroom, Mood.Evening, 1.5f, owl,
                Spot("private", -60, -150, 380, 440, Pic(Diary, -60, -170, 420), new Instead { of = owl }, Friend("owl", -560, Pose.Refuse, 1.3f, -400), Friend("fox", 60, Pose.Eyes, 1.1f, -400).Feels(Feeling.Content), Pic(Diary, -300, -235, 320)), Other("newspaper", "📰", 370, -190, 380), Other("map", "🗺️", 770, -190, 380))),
            new("It connects all our computers.", "internet", View(Place.Space, Mood.Day, 1.3f,
                Spot("internet", -600, 0, 560, 560, Pic(Internet, -600, 0, 580), Pic(Internet, -600, 0, 580).Wobbles(7, .2f).Wobbles(7, .7f).Wobbles(7, 1.2f)), Other("website", Website, 20, 0, 520), Other("password", Password, 640, 0, 520))),
            new("A whole page about the biggest animal!", "website", View(Place.Library, Mood.Day, 1.2f,
                Other("dinosaurs", Dinosaurs, -600, 40, 560), Spot("website", 40, 40, 500, 600, Pic(Website, 40, 40, 560), Pic(LeftPage, 40, 40, 900), Pic("🐋", 40, -20, 430).Grows(1.45f, .1f, .7f)), Other("rockets", Rockets, 660, 40, 560))),
        ];
    }

    /// <summary>Jun's room from outside. He can draw his curtains before anybody's nose.</summary>
    static Node Window(float x, bool closes)
    {
        // The frame is 680 by 640 with an edge of 28 on each side, which leaves 624 by 584; the
        // mask has just that size and cuts off whatever sticks out of the opening. The curtains
        // come after Jun so that they can cover him. The sill is last and hides the lower ends of
        // the flowers. If you resize the frame, change the mask with it.
        return AsOne(Box(x, 80, 680, 640, 20, "#FFE3A6", "#F5B65C").Edged(28, Color.White), Group("room", x, 80, 624, 584, new Mask { Radius = 10 },
            Friend("jun", 0, closes ? Pose.Stand : Pose.Wave, .98f, -325), Curtain(-1), Curtain(1), Box(0, 275, 620, 26, 8, "#B97F4A")), AsOne(SideBySide(6, 112).Select((at, i) => Pic(i % 2 == 0 ? "🌷" : "🌼", x + at, -190, 130))), Box(x, -268, 760, 90, 20, "#D9A06B", "#A9704A"));

        // One function makes both curtains: side is -1 for the left and 1 for the right, and as
        // every x is multiplied by it, the two are mirror images.
        Node Curtain(int side)
        {
            // Folds are 74 wide and 62 apart, so each overlaps the next by 12. Counted from the
            // middle of the window, a curtain reaches from -5 to 317 when closed, which is past
            // the opening's edge at 312 and a little over the other curtain. Pushed out by 235 it
            // begins at 230, and only a strip of 82 is seen at each side.
            var folds = AsOne(Enumerable.Range(0, 5).Select(i => Box(side * (32 + i * 62), -10, 74, 580, 30, i % 2 == 0 ? "#FF9DAE" : "#F2748C", "#D9506C"))).At(side * 235, 0);
            // A closing window starts with its curtains open, too, and then draws them to 0. So it
            // can take the place of an open one without a jump.
            return closes ? folds.Moves(0, 0, .1f, .7f) : folds;
        }
    }

    /// <summary>
    /// Goes from the story to three questions about it: who wrote, what an address is, and how Mei
    /// found out about the cat. All the figures stand in places, and the child touches one of them.
    /// </summary>
    public Node V4()
    {
        // These three are drawn in a view and later named by an Instead, so they have to be the
        // very same objects. The winged cat at x 300 gives way to a cat that sits there without
        // wings, while two loose wings fly off.
        Node cat = Pic(WingedCat, 300, -270, 330), window = Window(20, closes: false), carl = Carl(-790, Pose.Eyes, .85f, -400);
        // The host is "mum", and the praise is written in her voice: "Jun told me at once." Change
        // the host and those lines must change, too. In the last question all three Spots show
        // Mei, so the child chooses what she does and not who she is. The new window after
        // "private" uses the same x of 20, or it would jump aside. The five scenes in LooksFirst
        // stand at the end of the code but tell what the questions ask about.
        return AskOnPages(new LookThenTap(), Place.Street, "mum",
        new QuestionPage("Jun has never met him, but he wants to know where Jun lives.", "stranger", View(Place.Street, Mood.Evening, 1.4f,
            Spot("mum", -580, AsOne(Friend("mum", -700, Pose.Think, 1.1f, -390).FacingRight(), Friend("jun", -390, Pose.Point, .95f, -400).FacingRight())),
            Spot("stranger", 150, -80, 480, 700, Carl(150, Pose.Ask, 1.05f, -400)),
            Spot("grandpa", 690, Friend("grandpa", 690, Pose.Wave, 1.05f, -400).PutsOn("🕶️"))), "Right. Jun told me at once.")
            .Then(View(Place.Street, Mood.Evening, 1.5f, Together("jun", Pose.Whisper, "mum", -480, 1.15f, -400), Carl(230, Pose.Shoulders, .95f, -400), Friend("👮", 680, Pose.Point, 1, -400))),
        new("Your street and your school aren't for everybody. They're …", "private", View(Place.Garden, Mood.Evening, 1.3f, Box(0, 160, 2000, 1000, 0, "#FFE6BF", "#F3CB95"), Box(0, -330, 2000, 60, 10, "#C98E5C"),
            window, carl, Other("for everybody", "📣", -510, -260, 280), Other("funny", "😂", 820, -270, 260),
            Spot("private", 550, -260, 280, 280, Pic(Private, 550, -260, 280), new Instead { of = window }, new Instead { of = carl }, Window(20, closes: true), Pic("🔒", 20, 60, 330).Comes(.8f), Carl(-530, Pose.Mouth, .95f, -400).Feels(Feeling.Surprised))).Stays(), "Yes. Close the curtains, Jun!"),
        new("How did Mei find out about the cat?", "search", View(Place.Park, Mood.Evening, 1.6f,
            Spot("sleep", 600, Friend("mei", 600, Pose.Think, 1.1f, -330)),
            Spot("search", 0, -60, 440, 640, Friend("mei", 0, Pose.Hold, 1.1f, -330, Search), new Instead { of = cat }, Friend("mei", 0, Pose.Laugh, 1.1f, -330), Friend("🐈", 300, Pose.Sit, .85f, -410), Pic("🪽", 200, -100, 200).Moves(110, -320, .1f, .5f), Pic("🪽", 400, -100, 200).Moves(480, -320, .3f, .5f)),
            Spot("sing", -600, Friend("mei", -600, Pose.Sing, 1.1f, -330)), cat).Stays(), "She checked. Somebody had glued the wings on!"))
        .LooksFirst(
            ([("zarir", "Jun, a message! \"Hi! Where do you live?\"")],
                View(Place.Street, Mood.Day, 1.4f, Carl(640, Pose.Eyes, 1, -330), Near("bush", 660, -230, 620), Friend("zarir", -330, Pose.Hold, 1.3f, -400, Message), Friend("jun", 130, Pose.Think, 1.15f, -400))),
            ([("jun", "I don't know you. I'm going to ask Mum.")],
                View(Place.Kitchen, Mood.Day, 1.4f, Friend("mum", 420, Pose.Cook, 1.15f, -400), Friend("jun", -800, Pose.Run, 1.2f, -400).Walks(-360, .2f))),
            ([("mum", "You were right not to answer. Our address is private.")],
                View(Place.Garden, Mood.Evening, 1.3f, Near("cottage", 420, 40, 900), Pic("🔒", 420, -170, 400).Comes(.8f), Together("mum", Pose.Hug, "jun", -420, 1.15f, -400))),
            ([("zarir happy", "Look at my photo! A cat with wings!")],
                View(Place.Park, Mood.Day, 1.5f, Friend("zarir", -520, Pose.Cheer, 1.3f, -400), Panel("photo", 330, 40, 960, 590, Color.White, Photo(Page(Place.Hills, Pic(WingedCat, 0, 0, 1500)), 0, 0, 910)).Turned(4))),
            ([("mei", "Can that be true? I'll check … No, they're glued on.")],
                View(Place.Park, Mood.Day, 1.7f, Pic("🪽", 140, -130, 400).Turns(-40, .6f, .6f), Pic("🪽", 600, -130, 400).Mirrored(), Friend("🐈", 370, Pose.Sit, 1.5f, -400), Box(200, -190, 120, 40, 6, "#FFE27A").Turned(20), Box(540, -190, 120, 40, 6, "#FFE27A").Turned(-20), Friend("mei", -440, Pose.Hold, 1.35f, -410, Search))));
    }

    /// <summary>
    /// Six of the seven pages replace one of these Nodes after the right answer. AsOne joins
    /// several figures so that a single Instead takes them all away. The order inside it matters:
    /// in hiding, Carl comes before the bush and is half covered by it, and in fin the water comes
    /// after the whale for the same reason.
    /// </summary>
    public Node V5()
    {
        // They wait for what the word means.
        Node mouse = AsOne(Friend("mouse", -480, Pose.PointUp, 1.5f, -400), Laptop(80, -60, 760, [.. new[] { 130, 50, -110 }.Select(y => Box(0, y, 560, 30, 15, "#9FB4CF")), Box(-90, -30, 380, 44, 22, "#2B7BE8")])),
            penguin = AsOne(Friend("🐧", -60, Pose.Stand, 1.5f, -400), Friend("mei", -600, Pose.Think, 1.15f, -400)),
            fox = Friend("fox", -470, Pose.Type, 1.2f, -400), fin = AsOne(Pic("🐋", 60, -300, 620), Near("swell", 60, -420, 900)),
            asks = AsOne(Friend("snail", -60, Pose.Stand, 1.7f, -400), Carl(-640, Pose.Ask, .95f, -400)), hiding = AsOne(Carl(180, Pose.Stand, .72f, -335), Near("bush", 110, -130, 1000), Together("mum", Pose.Hug, "mei", -640, 1.05f, -400));
        // Each entry gives the word, four words to choose from, the question, the sentence to read
        // and the view; the pieces after that show what the word means. The four must include the
        // word itself, and its place changes: first for "website", second for "link", third for
        // "internet". The sentence must contain the word, too. "<by=snail>" and "<by=fox>" mark
        // sentences that aren't Mei's. The "internet" page needs no Instead, since its new picture
        // hangs at the same 30 and 900 as the old one.
        return AskOnPages(Place.Beach, "mei",
            ToRead("website", ["website", "internet", "password", "stranger"], "A whale! On which page can I read about it?", "This website is all about whales.",
                View(Place.Beach, Mood.Day, 1.3f, fin, Friend("mei", -680, Pose.Point, 1.25f, -400).FacingRight()),
                new Instead { of = fin }, Pic(LeftPage, -60, 60, 760).Comes(.1f), Pic("🐋", -60, 0, 500).Bobs(0, 40, .3f).Comes(.3f), Pic("💦", 340, 250, 300).Comes(.6f)),
            ToRead("link", ["search", "link", "private", "password"], "Touch the blue word, and whoosh! What is it?", "Touch the link, and you're with the penguins.",
                View(Place.Night, Mood.Night, 1.4f, mouse),
                new Instead { of = mouse }, View(Place.Snow, Mood.Day, 1.5f), Friend("🐧", -620, Pose.Cheer, 1.2f, -400), Friend("mouse", -210, Pose.Jump, 1.4f, -400), Friend("🐧", 220, Pose.Wave, 1.3f, -400)),
            ToRead("internet", ["link", "stranger", "internet", "private"], "Fox's computer talks to all the others. What connects them?", "Not everything on the internet is true.",
                View(Place.Room, Mood.Evening, 1.5f, OnWall(30, 900, Pic(Computers, 30, 130, 640)), Friend("fox", -760, Pose.Type, .95f, -400)),
                OnWall(30, 900, Pic(WingedCat, 30, 130, 600).Bobs(0, 60, .1f))),
            ToRead("search", ["private", "search", "website", "password"], "Can penguins fly? I don't know. What should I do?", "I'll search and check … No, they can't!",
                View(Place.Snow, Mood.Day, 1.3f, Near("fir snow", -860, 60, 900), penguin),
                new Instead { of = penguin }, Friend("mei", -600, Pose.Hold, 1.15f, -400, Search), Friend("🐧", -210, Pose.Stand, 1.3f, 60).FacingRight().Turned(-85).Meant().Moves(-210, -210, .2f, .3f), Pic("💫", 330, 60, 220).Comes(.7f)),
            ToRead("private", ["internet", "private", "search", "link"], "Carl is asking Snail where she lives. But that's …", "<by=snail>My street is private!",
                View(Place.Street, Mood.Day, 1.5f, asks),
                new Instead { of = asks }, Friend("snail", -60, Pose.Hold, 1.7f, -400), Pic("🔒", -20, -170, 210).Comes(.1f), Carl(-640, Pose.Shoulders, .95f, -400)),
            ToRead("password", ["website", "link", "password", "search"], "Twelve letters, and nobody must see them! What's Fox typing?", "<by=fox>My password has twelve letters. That's all I'll say!",
                View(Place.Bedroom, Mood.Night, 1.4f, fox, Friend("bear", 200, Pose.Eyes, 1.05f, -400).Feels(Feeling.Content)),
                new Instead { of = fox }, Friend("fox", -470, Pose.Mouth, 1.15f, -400), Panel("password", -60, 415, 900, 130, Color.White, Text("************", 130, 0, -24, 860, weight: 800)).Comes(.1f)),
            ToRead("stranger", ["password", "internet", "stranger", "link"], "Half a hat behind the bush! I've never met him. He's a …", "No, thank you! He's a stranger, and Mum is here.",
                View(Place.Park, Mood.Day, 1.4f, hiding),
                new Instead { of = hiding }, Friend("mum", -720, Pose.Refuse, 1.1f, -400).FacingRight(), Friend("mei", -400, Pose.Refuse, .95f, -400).FacingRight(), Carl(210, Pose.Shoulders, .95f, -380)));
    }
}
