/*
 * Builds three rounds of questions in which a page asks, and a second scene, joined on with Then,
 * shows what comes of the right answer. Buys, Becomes and House each make one such pair for V4, V5
 * and V6, and AskOnPages strings the pairs together in the order written. V4 and V6 pass through
 * By with a script of their own, while V5 returns its pages directly. The answer is a plain string
 * that has to be spelled like one of the choices, and in V4 and V6 the same strings also pick what
 * is drawn.
 */
using static Kestova.Camps.AskedCards;

namespace Kestova.Camps;

// Jun tries a job after the other, and none goes well. Others knew when they were small.
public sealed partial class C10_L12
{
    // A stall sells what a job needs. At once Jun is in the middle of it.
    public Node V4()
    {
        // By gets a function and not finished pages, so Buys and its calls of NextQuestion run
        // only when that function is called. The last argument of each Buys is the scene in which
        // Jun fails, and the reply leans on it. He is turned by -180 when he asks which way is up,
        // and the plane is turned by -172 over water drawn along the bottom, so that for him the
        // sea is above. Change the drawing and the line loses its sense. The plane gets no dishes
        // here and so has no tray, since the tray comes from food.Take(1).
        return By(new C10_L12_V4(), () => AskOnPages(Place.Market, "jun",
            Buys(Place.Hills, Mood.Night, "Jun wants to float round the moon.", "astronaut", "Help! Which way is up?", ["chef", "astronaut", "judge"],
                Page(Place.Space, Pic("🌏", -640, 60, 480), InSpace(Friend("jun", 140, Pose.Fly, 1.3f, 560)).Turned(-180).Bobs(0, 40, .2f).Bobs(0, 40, 1.1f).Meant(), Pic("🥪", 690, 220, 220))),
            Buys(Place.Street, Mood.Day, "Jun wants to make soup for the whole street.", "chef", "That was too much pepper. Achoo!", ["programmer", "dancer", "chef"],
                View(Place.Kitchen, Mood.Evening, 1.3f, Friend("jun", -330, Pose.Sneeze, 1.4f, -420, wears: "cooks-hat"), Pic("boiling-pot", 330, -180, 560), Pic("💦", 60, 120, 260).Comes(.4f), Friend("mouse", 760, Pose.Shelter, 1.5f, -430)).Bare(Furnishing.Stove)),
            Buys(Place.Park, Mood.Evening, "Jun wants to tell a story with his feet.", "dancer", "Sorry, Bear! Was that your toe?", ["dancer", "pilot", "judge"],
                View(Place.Theatre, Mood.Evening, 1.2f, Spotlight(-200), Friend("jun", -260, Pose.Dance, 1.4f, -410).Wears("🎀", 0), Friend("bear", 400, Pose.Cry, 1.35f, -420).Wears("🎀", 0), Pic("💥", 130, -330, 260).Comes(.3f))),
            Buys(Place.Garden, Mood.Day, "Jun wants to tell a robot what to do.", "programmer", "I said: wash the plates! Not me!", ["judge", "chef", "programmer"],
                View(Place.Bathroom, Mood.Day, 1.3f, Bath(200, -210, 980, Friend("jun", 250, Pose.Cheer, 1.3f, -330).Feels(Feeling.Surprised).Meant()), Pic("🫧", 560, 130, 330), Friend("robot", -560, Pose.Hold, 1.45f, -420, "🧽")).Bare()),
            Buys(Place.SchoolYard, Mood.Rain, "Who ate the pie? Jun wants to say who's right.", "judge", "I can't see anybody! Who's speaking?", ["astronaut", "judge", "dancer"],
                View(Place.Library, Mood.Evening, 1.25f, Friend("fox", -640, Pose.Eat, 1.2f, -420, "🥧"), Friend("jun", 0, Pose.PointUp, 1.4f, -420, Gavel).OnFace(Pic("wig curly #F4F1EA", 0, 0, 0), .3f, 1.5f), Desk(0), Friend("zarir", 640, Pose.Shout, 1.2f, -420))),
            Buys(Place.Beach, Mood.Evening, "Jun wants to fly above the clouds.", "pilot", "Why is the sea above us?", ["firefighter", "farmer", "pilot"],
                View(Place.Hills, 1.9f, 0, -480,
                    Cut("M -1000 -560 L -1000 -240 Q -880 -180 -750 -240 Q -620 -300 -500 -240 Q -370 -180 -250 -240 Q -120 -300 0 -240 Q 130 -180 250 -240 Q 380 -300 500 -240 Q 630 -180 750 -240 Q 880 -300 1000 -240 L 1000 -560 Z", 0, "#1F6FD0", "#4FB4F2"),
                    Pic("🐠", 480, 350, 320).Turned(180).Bobs(0, -60, .2f), Pic("🐙", -330, 370, 280).Turned(180),
                    Plane("jun", "peaked-cap", .9f).Turned(-172).At(20, -130).Bobs(0, 40, .2f, .7f), Near("cloud", -800, -420, 620)))));

        // The stall goes where he goes, and has another cloth each time.
        static QuestionPage Buys(Place place, Mood hour, string line, string answer, string reply, string[] three, Node then)
        {
            // A side of -1 mirrors the stall. With 1, Jun stands at -650 and the tools at -120,
            // 250 and 620; with -1 he stands at 650 and the tools at 120, -250 and -620. The first
            // name in three thus stays nearest to him, and the row reads backwards: for the chef,
            // the right hat is last in the list and furthest left on the page. The side hangs on
            // the answer and not on the number of the page. It changes from page to page only
            // because of the order in V4, so pages that are moved or added need a look here.
            var side = answer is "chef" or "programmer" or "pilot" ? -1 : 1;
            // Whatever has an x is multiplied by side, or it would stay behind when the stall is
            // mirrored. The tools are 370 apart and their spots 350 wide, which leaves 20 between
            // them, and the middle one lies at 250 like the counter. Spot and Tool get the same x,
            // so a picture stays inside its spot, and Tool is called twice to give the spot two
            // nodes of its own. The remainder by 5 gives 0 to 4, so Strong needs at least five
            // colours; a 7, for example, takes the one at index 2.
            return new QuestionPage(line, answer, View(place, hour, 1.25f,
            [
                Box(side * 250, -330, 1180, 330, 20, "#C98A55", "#94572B"), Box(side * 250, -160, 1240, 50, 14, "#E3A76C", "#B9774A"),
                .. new[] { -310, 810 }.Select(x => Box(side * x, 100, 34, 620, 8, "#B9774A")), .. Awning(side * 250, 400, 1260, 9, Strong[NextQuestion() % 5]),
                Friend("jun", side * -650, answer is "judge" or "pilot" ? Pose.Beckon : Pose.Think, 1.4f, -430),
                .. three.Zip([-120f, 250, 620], (job, x) => Spot(job, side * x, 25, 350, 350, Tool(job, side * x), Tool(job, side * x))),
            ]), reply).Then(then);
        }

        // The x comes in already mirrored, so it must not be multiplied by side again. Of the jobs
        // on the stall only the pilot has no line of its own and falls through to the peaked cap.
        // A new job or a misspelled one would get that cap too, without an error, and then two
        // tools on one stall could look the same. Add a line here for each new job.
        static Node Tool(string job, float x) => Pic(job switch
        {
            "astronaut" => "space-helmet",
            "chef" => "cooks-hat",
            "dancer" => "🩰",
            "programmer" => "💻",
            "judge" => Gavel,
            "firefighter" => "fire-helmet",
            "farmer" => "👒",
            _ => "peaked-cap",
        }, x, 30, 330);
    }

    /// <summary>A riddle whose answer is read, and what comes of it.</summary>
    static QuestionPage Becomes(string line, string answer, string reply, IReadOnlyList<string> words, Node before, Node then) => ToRead(answer, words, line, reply, before).Then(then);

    /// <summary>
    /// Only x can be chosen: the heights are fixed to suit a friend who stands at -420, as in the
    /// two courts of V4 and V5. All three pieces take the same x, so the top, which is 60 wider
    /// than the body, juts out by 30 on either side.
    /// </summary>
    static Node Desk(float x) => AsOne(Box(x, -340, 520, 260, 18, "#B9774A", "#8A5330"), Box(x, -205, 580, 50, 14, "#C98A55", "#94572B"), Pic("⚖️", x, -345, 180));

    /// <summary>One sees who flies it.</summary>
    static Node Plane(string pilot, Sprite hat, float size, params IReadOnlyList<Node> food) => Group("plane", 0, 0, 0, 0,
    [
        Cut("M 330 -120 L 560 -360 L 680 -360 L 640 -60 Z", 30, "#5AA9F5", "#2B6FC2"),
        Cut("M -640 60 Q -620 -210 -330 -230 L 380 -190 Q 640 -150 690 -60 Q 640 190 260 220 L -300 230 Q -600 220 -640 60 Z", 30, "#FFFFFF", "#C9D6EA"),
        Oval(-330, 20, 400, 380, "#8FA6C8"),
        Group("cockpit", -330, 20, 370, 350, new Mask { Radius = 175 }, Box(0, 0, 380, 360, 0, "#CFEBFF", "#9CCBF2"), Friend(pilot, 0, Pose.Cheer, .92f, -405, wears: hat).Meant()),
        .. new[] { 20, 190, 360 }.Select(x => Oval(x, 60, 100, 110, "#A9D8FA", "#7FB9EA").Edged(10, "#8FA6C8")),
        Cut("M -40 60 L 330 60 L 160 330 L -60 330 Z", 24, "#5AA9F5", "#2B6FC2"),
        // They lie on a tray before the window.
        .. food.Take(1).Select(_ => Box(-330, -245, 480, 30, 12, "#E8B04A", "#B97F2A")),
        .. food.Select((dish, i) => dish.At(-330 + (i - (food.Count - 1) / 2f) * 230, -180)),
    ]).Sized(size);

    // What small friends play tells what they're going to be. Then they have grown up.
    public Node V5()
    {
        // Each page gives a sentence with a gap, four words, the scene before and the scene after.
        // The words have to fit the gap in grammar, or the child could find the answer without
        // understanding. After "an …" all four begin with a vowel (actor, engineer, astronaut,
        // artist), and after "a …" none does. "How fast children …!" takes four verbs, and "she'll
        // be …" four adjectives. Keep to this when a word is changed. The friend from the first
        // scene comes back in the second, and some have grown: the snail goes from 1.3 to 2.4 and
        // the toy robot from .75 to 1.75.
        return AskOnPages(Place.Museum, "dad",
            Becomes("Little Snail looks at the moon all night. She's going to be an …", "astronaut", "She got there. Slowly!", ["actor", "engineer", "astronaut", "artist"],
                View(Place.Garden, Mood.Night, 1.4f, Pic("🌕", 60, 250, 400), Pic("🪣", -420, -290, 300), Friend("snail", -420, size: 1.3f, y: -175).Meant(), Near("wildflowers", -860, -420, 420)),
                Page(Place.Space, Pic("🌏", -560, 170, 420), Friend("snail", 60, size: 2.4f, y: -420), Pic("🚩", 660, -170, 460))),
            Becomes("Little Mei tells her toy robot what to do. She's going to be a …", "programmer", "Now the robot tells her when to sleep.", ["programmer", "chef", "dancer", "judge"],
                View(Place.Bedroom, Mood.Evening, 1.3f, Friend("mei", -450, Pose.Point, 1.3f, -420).FacingRight(), Friend("robot", 160, Pose.Bow, .75f, -420)).Bare(Furnishing.Bed),
                View(Place.Laboratory, Mood.Night, 1.3f, Friend("mei", -360, Pose.Type, 1.3f, -420).Feels(Feeling.Asleep), Friend("robot", 420, Pose.Hush, 1.75f, -430))),
            Becomes("Whose ball is it? Little Owl listens to both. She's going to be a …", "judge", "Silence in court! The ball may go home.", ["chef", "programmer", "dancer", "judge"],
                View(Place.Playground, Mood.Day, 1.3f, Friend("🐈", -700, Pose.Cheer, .85f, -420), Friend("owl", -310, Pose.Listen, 1.25f, -420), Friend("🐕", 130, Pose.Cheer, .85f, -420), Pic("⚽", -520, -370, 130)),
                View(Place.Library, Mood.Evening, 1.25f, Friend("owl", 0, Pose.PointUp, 1.5f, -420, Gavel).Wearing("curly #F4F1EA"), Desk(0), Friend("🐈", -600, Pose.Stand, 1.1f, -420), Friend("🐕", 600, Pose.Stand, 1.1f, -420), Pic("⚽", 190, -110, 150))),
            Becomes("Little Fox makes soup out of sand. He's going to be a …", "chef", "There's no sand in it now. Well, nearly none.", ["judge", "chef", "dancer", "programmer"],
                View(Place.Beach, Mood.Day, 1.4f, Friend("fox", -430, Pose.SitOnTheGround, 1.35f, -420), Pic("🪣", -20, -270, 330), Pic("spade", 240, -260, 300)),
                View(Place.Beach, Mood.Night, 1.3f, Friend("fox", -160, Pose.Cook, 1.4f, -420, wears: "cooks-hat"), Friend("bear", 620, Pose.Eat, 1.3f, -420, "🥄"))),
            Becomes("Little Bear jumps into every puddle. He's going to be a …", "dancer", "And his feet are dry!", ["dancer", "judge", "programmer", "chef"],
                View(Place.Street, Mood.Rain, 1.4f, Oval(-230, -345, 860, 130, "#8FC4F0", "#5E97D6"), Friend("bear", -230, Pose.Jump, 1.2f, -330).Wears(Clothes.Boots).Meant(), Pic("💦", -620, -190, 230), Pic("💦", 160, -190, 230).Mirrored()),
                View(Place.Theatre, Mood.Evening, 1.2f, Spotlight(0), Friend("bear", 0, Pose.Dance, 1.3f, -410).Wears("🎀", 0).Bobs(0, 50, .2f).Bobs(0, 50, 1), Friend("mouse", -650, Pose.Clap, 1.6f, -430), Pic("💐", 620, -280, 330))),
            Becomes("Last year's trousers are too short again! How fast children …!", "grow up", "Stop, Jun! The bed is too small.", ["travel", "dance", "grow up", "cook"],
                View(Place.Bedroom, Mood.Day, 1.3f, Friend("jun", -330, Pose.Shrug, 1.5f, -420).Dressed(trousers: "#FFD9C0").Wears(Clothes.Shorts).Feels(Feeling.Surprised)).Bare(Furnishing.Bed),
                View(Place.Bedroom, Mood.Night, 1.3f, Friend("jun", 0, Pose.SleepInBed, 1.6f, -420), Pic("🦶🏻", 640, -90, 190).Turned(-60), Pic("🦶🏻", 690, 40, 190).Turned(-60)).Bare(Furnishing.Bed)),
            Becomes("All the ducks know little Pip's songs. One day she'll be …", "famous", "The ducks sit in the first row.", ["silent", "famous", "bald", "late"],
                View(Place.Bathroom, Mood.Day, 1.3f, Bath(-250, -210, 980, Friend("pip", -250, Pose.Sing, 1.3f, -330).Meant()), Pic("rubber-duck", -560, -50, 170), Pic("rubber-duck", 60, -50, 170)).Bare(),
                View(Place.Theatre, Mood.Night, 1.2f, [Spotlight(0), Friend("pip", 0, Pose.Sing, 1.6f, -380).Wears("👑", 0), .. new[] { -690f, -420, 420, 690 }.Select(x => Pic("rubber-duck", x, -300, 280))])),
            Becomes("Little Rabbit is only at the gate, but one day she'll … to Africa.", "travel", "The gate was the hardest part.", ["talk", "listen", "write", "travel"],
                View(Place.Garden, Mood.Evening, 1.3f, Friend("rabbit", -420, Pose.Walk, 1.3f, -420, "🧸").FacingRight().AtIt(), Pic("🧳", 80, -270, 330)),
                View(Place.Desert, Mood.Evening, 1.3f, Friend("rabbit", 60, Pose.RideAHorse, 1.35f, -420, "🐪"), Pic("🧳", -560, -270, 330))));
    }

    // Behind three windows people are at work, late in the evening. One of them lets us in.
    public Node V6()
    {
        // The reply begins with a tag that holds the picture of the person who speaks, since it's
        // the one at work who answers here and not the host. The same constant draws the figure in
        // the scene inside, so the two have to be changed together: Programmer stands in the tag
        // and in Friend(Programmer, …). The right window moves about. Over the six pages the
        // answer is second, first, third, second, first and third in its list, so each window is
        // right twice, and tapping the same one each time doesn't help.
        return By(new C10_L12_V6(), () => AskOnPages(Place.Street, "zarir",
            House("#6B5A9E", "Somebody in this house loves computers and is still awake.", "programmer", $"<by={Programmer}>Go to bed? But the robot is awake, too!", ["dancer", "programmer", "chef"],
                View(Place.Bedroom, Mood.Night, 1.3f, Friend(Programmer, -330, Pose.Type, 1.25f, -420), Friend("robot", 450, Pose.Drink, 1.45f, -420, "☕")).Bare(Furnishing.Bed)),
            House("#4F7396", "Who wants to fly to the moon?", "astronaut", $"<by={Astronaut}>Good night, China! Good night, Africa!", ["astronaut", "judge", "teacher"],
                Page(Place.Space, Pic("🌏", 540, 210, 460), Friend(Astronaut, -160, Pose.Wave, 1.2f, -400))),
            House("#8A5A78", "Knock, knock! Somebody here says who's right.", "judge", $"<by={Judge}>Silence, clock! I'm speaking!", ["chef", "astronaut", "judge"],
                View(Place.Bedroom, Mood.Evening, 1.3f, Friend(Judge, -260, Pose.PointUp, 1.25f, -420, Gavel), Table(430, -420, 420, 260), Pic("⏰", 430, 10, 380).Wobbles(9, .1f)).Bare(Furnishing.Bed)),
            House("#5A7A6B", "Music! Who can't sit still?", "dancer", $"<by={Dancer}>My chair is always empty.", ["teacher", "dancer", "programmer"],
                View(Place.LivingRoom, Mood.Night, 1.3f, Spotlight(-80), Friend(Dancer, -80, Pose.Dance, 1.9f, -420), Pic("armchair", 590, -190, 480), Pic("🎶", 330, 250, 260)).Bare(Furnishing.Sofa)),
            House("#96704F", "Somebody is making soup because she loves cooking.", "chef", $"<by={Chef}>Was it good? Say yes!", ["chef", "astronaut", "dancer"],
                View(Place.Kitchen, Mood.Evening, 1.3f, Friend(Chef, -220, Pose.Cook, 1.2f, -420), Friend("zarir", 560, Pose.Eat, 1.35f, -420, "🥄")).Bare(Furnishing.Stove)),
            House("#5A5FA0", "Who's going to help children to read?", "teacher", $"<by={Teacher}>A, B, C … and that's only Monday.", ["judge", "programmer", "teacher"],
                View(Place.Classroom, Mood.Day, 1.3f, Friend(Teacher, -330, Pose.Read, 1.25f, -420), Friend("mouse", 270, Pose.SitOnTheGround, 1.5f, -420), Friend("🐥", 640, Pose.Stand, .9f, -420)))));

        // The names go to the windows from left to right, at -610, 0 and 610. Spots of 540 leave
        // 70 between them, and a window of 500 lies inside its spot. Zip stops at the shorter
        // list, so a fourth name would vanish without an error, and with only two the right window
        // would be missing. Window and AtWork run twice for each name, which gives the spot two
        // nodes of its own. In AtWork the chef has no line and comes from the last arm, so an
        // unknown name would show a second cook.
        static QuestionPage House(Color wall, string line, string answer, string reply, IReadOnlyList<string> three, Node inside) => new QuestionPage(line, answer, Page(Place.Street, Mood.Night,
        [
            Flat("wall", 0, 60, 1920, 960, wall),
            .. three.Zip([-610f, 0, 610], (name, x) => Spot(name, x, 20, 540, 700, Window(x, 20, 500, 640, "#E8DDF5", AtWork(name)), Window(x, 20, 500, 640, "#E8DDF5", AtWork(name)))),
            Near("fairy lights", 0, 410, 1900),
        ]), reply).Then(inside);

        // So near the window that one sees their faces, and what they hold.
        static Node AtWork(string name) => name switch
        {
            "programmer" => AsOne(Friend(Programmer, 0, Pose.Stand, 1.05f, -400), Pic("💻", 0, -190, 400)),
            "judge" => AsOne(Friend(Judge, 60, Pose.Stand, 1.05f, -400), Pic(Gavel, -40, -180, 340).Wobbles(9, .3f)),
            "dancer" => Pic(Dancer, 0, -50, 620),
            "astronaut" => AsOne(Friend(Astronaut, 0, Pose.Stand, .8f, -300), Pic("🚀", 40, -190, 340)),
            "teacher" => AsOne(Friend(Teacher, 0, Pose.Stand, 1.05f, -400), Pic("📖", 0, -200, 360)),
            _ => AsOne(Friend(Chef, 0, Pose.Stand, .86f, -400), Pic("🍲", 0, -210, 340)),
        };
    }
}
