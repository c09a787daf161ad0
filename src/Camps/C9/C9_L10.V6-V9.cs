/*
 * Builds four scenes of a dinosaur lesson: photos in a cave, riddles about who is meant, a museum
 * tour with a quiz, and a last round of questions beside an egg that cracks. The first three begin
 * with tables of lines, names and pages, make nodes from them and hand these to the part that runs
 * the scene. Rows belong together by their place in a table or by a name that is written twice, so
 * order and spelling carry the logic. Small helpers draw sand, earth, sea and glass cases for the
 * pages.
 */
using static Kestova.Camps.OpensPages;
using static Kestova.Lessons.Pages;

namespace Kestova.Camps;

// What stands in Mouse's museum.
public sealed partial class C9_L10
{
    /// <summary>
    /// Claws is a constant, so this doesn't depend on the order in which static fields are set up.
    /// V8 shows it twice, in the hall and as the find called the claw.
    /// </summary>
    static readonly Sprite StoneClaw = Dyed(Claws, "#A9AFBF");

    /// <summary>
    /// The place given to Oval is its middle: 130 high around -360, it reaches from -425 to -295. A
    /// greater width, such as 1200 in V6, makes a longer patch but not a higher one.
    /// </summary>
    static Node Earth(float x, float width = 520) => Oval(x, -360, width, 130, "#7A5133", "#5E3D24");

    /// <summary>
    /// The lists words, pages and again have six rows each, and nothing but their order joins them:
    /// the volcano is row 1 in all three. pages[i] throws if pages is shorter than words, while Zip
    /// just stops at the end of the shorter list. A new word needs a row in each list and its index
    /// in the strings for AFewAtATime.
    /// </summary>
    public Node V6()
    {
        (string Name, string Told, string Question, string Right, string Wrong)[] words =
        [
            ("claws", "These claws were good for digging.", "A cat hides them in her soft paws.", "Yes. Only the mouse knows.", "They're at the end of a foot."),
            ("volcano", "This volcano is asleep now.", "The mountain is hot inside. What is it?", "Right, and don't cook on it!", "It smokes, and it isn't a chimney."),
            ("fossil", "A fossil was an animal once, and now it's stone.", "Pip's beak hit one.", "Tock! That's it.", "Think of a stone with a bone."),
            ("sharp", "T. rex had sharp teeth.", "A pencil, a cheese knife and a shark's tooth are all …", "Ouch! Right.", "Your finger says: careful!"),
            ("enormous", "An enormous foot stood here.", "Bigger than big, bigger than huge!", "Yes! A word with a big tummy.", "Bear fits into that footprint."),
            ("millions of years", "For millions of years nobody saw this.", "How long ago did T. rex have breakfast?", "And he was hungry again at ten.", "Longer ago than yesterday!"),
        ];
        // Each of them is a photo on the wall of the cave, and fills the stage when it's told and when it's found.
        Node[] pages =
        [
            View(Place.Forest, Mood.Evening, 1.4f, 0, 40, Earth(200, 1200), Pic(Claws, 200, 330, 900).Floating().Moves(200, 0, .2f, .3f).Moves(200, 200, .9f, .3f).Moves(200, 0, 1.4f, .3f), Friend("mouse", -700, Pose.Head, .8f, -400)),
            View(Place.Mountains, Mood.Night, 1.1f, 0, 20, Pic("sleeping volcano", 200, 20, 1050), Pic("💤", 460, 430, 260).Comes(.4f), Friend("owl", -640, Pose.Hush, 1.05f, -410)),
            View(Place.Cave, 1.4f, 0, 40, Pic(Fossil, 230, -20, 900).Floating(), Friend("pip", -600, Pose.Point, 1.1f, -430).FacingRight()),
            View(Place.Jungle, 2, 0, 60, Pic("🦖", 330, -420, 2100), Friend("fox", -700, Pose.Head, .9f, -420).Feels(Feeling.Scared)),
            View(Place.Beach, 2, 0, 330, InTheSand(200, 1300), Friend("bear", 200, Pose.SitOnTheGround, .8f, -230), Friend("mouse", -640, Pose.Head, .7f, -300)),
            View(Place.Cave, Mood.Night, 1.2f, 0, 20, Pic("⏳", 200, -20, 900).Floating().Turns(180, .3f, 1.6f), Friend("owl", -620, Pose.Think, 1.1f, -420)),
        ];
        // When they are found, they are up to something else.
        Node[] again =
        [
            View(Place.LivingRoom, 1.4f, 0, 40, Pic("🐈", 240, 20, 960), Friend("mouse", -560, Pose.Refuse, .95f, -410).Feels(Feeling.Scared)),
            View(Place.Mountains, 1.2f, 0, 20, Pic(Volcano, 260, -30, 900), Pic("frying-pan", 260, 330, 420).Moves(260, 420, .4f, .3f).Moves(260, 330, .8f, .3f),
                Friend("bear", -520, Pose.Shout, 1.1f, -410).Feels(Feeling.Surprised), Pic("🥚", 260, 400, 130).Moves(-520, 230, .5f, .6f)),
            View(Place.Garden, 1.6f, 0, 60, Pic(Fossil, 330, -90, 760), Friend("pip", -330, Pose.Nose, 1.3f, -440), Pic("💫", -330, 390, 300).Turns(180, .1f, 1.6f)),
            View(Place.Jungle, Mood.Evening, 1.2f, 0, 20, Pic("🦖", 430, 80, 960), Friend("fox", -560, Pose.Cry, 1.1f, -410),
                Pic("🎈", -300, 160, 330).Moves(60, 130, .1f, .5f).Leaves(.7f), Pic("burst-balloon", 20, 60, 330).Comes(.7f)),
            View(Place.Kitchen, 1.4f, 0, 50, Friend("bear", 120, Pose.Eat, 1.35f, -440, "🍰").Round(1.7f), Pic("whole-pizza", -420, -260, 330), Pic("🎂", 640, -230, 380)).Bare(),
            View(Place.Jungle, 1.2f, 0, 20, Pic("🦖", 280, 90, 930), Table(-240, -260, 620, 260), Pic("🥣", -330, -60, 260), Pic("🍳", -100, -80, 230), Box(-690, -170, 34, 480, 12, "#B97C48", "#8F5C33"), Clock(10, 0, -690, 150, 330)),
        ];
        string[] told = ["These walls are older than all of us. Look what's in them!", .. words.Select(w => w.Told)];
        var part = new C9_L10_V6
        {
            intStr = told,
            initAudio = Spoken(told),
            // Whatever is told has gone when the first question comes.
            questionNum = -1,
            problems = [.. words.Select(w => Ask(w.Question, w.Name, w.Wrong))],
        };
        // With Sized(.66f) a photo of 930 is 614 wide on the stage. That fits the step of 632
        // below and leaves 18 between neighbours, so width, Sized and step have to change
        // together.
        const float width = 930, height = 630, zoom = .69f;
        // The page is shown at .69 of its size and moved left by 230 * .69 = 159, so what stands
        // at x = 230 on the page comes to the middle of the photo. The picture is 30 smaller than
        // the white card in both directions, which leaves a rim of 15 all round.
        Node[] photos = [.. words.Select((word, i) =>
        {
            // What the word means is right of the middle.
            return Playing(word.Name, 0, 60, width, height, AsOne(
                Box(0, 95, width, height, 30, Color.White).Shaded(8),
                Group("photo", 0, 95, width - 30, height - 30, new Mask { Radius = 26 }, Photo(pages[i], -230 * zoom, 0, World.Width * zoom)),
                Panel("sign", 0, -290, 700, 140, "#FFF6E0", Text(word.Name, 84, 0, 0, 680, 130, weight: 800)))).Sized(.66f);
        })];
        // The same node from pages is used twice, small inside its photo and large here. EachTime
        // gets the pair in the order first told, then found, and swapping the two would show the
        // joke before the question.
        Node[] seen = [.. pages.Zip(again, (first, then) => Later(EachTime(first, then)))];
        // Photo i gets page i. The child called right must be there and must have a ComesAlive:
        // the ! only asserts it, and without one this would throw while the scene is being built.
        foreach (var (photo, page) in photos.Zip(seen)) photo["right"].Get<ComesAlive>()!.Does = page;
        // The name on the card is the same w.Name that Ask got as the answer above, and this is
        // how a question and its photo find each other.
        part.Standing([.. words.Zip(photos, (w, photo) => (Answering.Card(w.Name, w.Name, w.Right, ""), photo))]);
        // Each string in now belongs to the question in the same row and gives three of the six
        // photos by index. Row i has to contain i, or the right photo wouldn't be among them: the
        // third string, "5,0,2", is for the fossil, which is 2. With from at -632 and a step of
        // 632 the three stand at -632, 0 and 632. Whoever sorts words anew has to write these
        // strings anew.
        return On(Place.Cave, Scene(part, [new Approach { Enough = 0 }, WithEachQuestion(AsOne(new AFewAtATime { things = photos, now = ["1,0,3", "3,4,1", "5,0,2", "3,1,4", "5,4,0", "2,1,5"], from = -632, step = 632 })), .. photos, .. seen]));
    }

    // A footprint lies flat on the beach.
    static Node InTheSand(float x, float size)
    {
        var print = Pic(Print, x, -210, size).Floating();
        // Only the height shrinks: a print of 1300 stays 1300 wide and becomes 546 high. So size
        // is the width on the stage, and that is what the eye compares in V9, when the enormous
        // one is wanted.
        print.Scale = new(1, .42f);
        return print;
    }

    // The sea comes back over the mountain.
    static Node Rises() => Box(0, -1100, 2100, 1100, 0, "#7FD4FF58", "#2F8FD870").Moves(0, 0, .2f, 1);

    // A thing under glass.
    static Node Case(float x, float size, Sprite thing) => AsOne(Box(x, -330, size * 1.3f, 200, 20, "#C98E5C", "#A9704A"), Pic(thing, x, -230 + size / 2, size).Floating(),
        Box(x, -230 + size * .56f, size * 1.24f, size * 1.15f, 20, "#DDF4FF55").Edged(8, Color.White));

    /// <summary>
    /// Spot and Friend are both at 0, so no place on the stage is chosen here. V7 gives two of
    /// these to Or, as wrong answers to the question about the pink dress.
    /// </summary>
    static Node Dressed(string who, Color colour) => Spot(who, 0, Friend(who, 0, Pose.Stand, 1.2f, Feet).Dressed(colour));

    /// <summary>
    /// Answer has to be spelled like one of the Spots in the Page of its own row, as only the name
    /// ties them together: the third row has the small one in both. The other Spot in a page is a
    /// wrong answer, so the long neck is right in the first row and wrong in the second.
    /// </summary>
    public Node V7()
    {
        (string Line, string Answer, string Right, Sprite[] Others, Node Page)[] asked =
        [
            ("It had a long neck and ate from the tops of the trees.", "long neck", "Yes, it didn't need a ladder.", [Feathered], View(Place.Forest, 1.2f, 0, 20,
                Near("ladder", -720, -130, 560), Friend("fox", -720, Pose.Climb, .85f, -190).Floating(),
                Spot("T. rex", "🦖", -330, -90, 560),
                Pic("🌳", 800, 60, 860),
                Spot("long neck", 320, 40, 740, 860, Pic(Dinosaur, 360, 30, 880), Pic(Dinosaur, 360, 30, 880).Mirrored().Turns(6, .1f, .3f).Turns(0, .7f, .3f), Pic("🍃", 700, 330, 200).Comes(.5f), Pic("🍃", 560, 430, 150).Comes(.8f)))),
            ("Its head was enormous, and its arms were a joke.", "T. rex", "Right. Don't tell him!", [Feathered, "🐢"], View(Place.Beach, 1.3f, 0, 40,
                Spot("long neck", Dinosaur, -470, -20, 700),
                Spot("T. rex", 430, 20, 760, 820, Pic("🦖", 430, 30, 880), Pic("🦖", 430, 30, 880).Wobbles(5, .3f).Wobbles(-5, 1), Friend("mouse", -100, Pose.Hold, .95f, -420, "🍦").Feels(Feeling.Happy).Comes(.1f)))),
            ("It was smaller than a cat, and it had a long tail with feathers.", "the small one", "That's right. It ran, climbed and glided.", [Dinosaur, "🐢"], View(Place.Jungle, Mood.Evening, 1.3f, 0, 40,
                Spot("T. rex", "🦖", 620, 0, 640),
                Spot("the small one", 130, -200, 420, 420, Pic(Feathered, 130, -200, 440), Pic("🐈", -660, -90, 540), Pic(Feathered, 130, -200, 440).Moves(-600, 260, .2f, .5f).Moves(-200, 160, .9f, .8f)))),
            ("It roared, but it had no mouth and no teeth.", "volcano", "Yes, it wasn't even an animal.", ["🌳", "🪨"], View(Place.Mountains, Mood.Night, 1.2f, 0, 20,
                Spot("T. rex", "🦖", -430, -70, 620),
                Spot("volcano", 400, 0, 760, 820, Pic(Volcano, 400, -10, 880), Pic(Volcano, 400, -10, 880).Wobbles(3, .1f).Wobbles(-3, .6f), Pic("smoke", 400, 440, 420).Comes(.2f),
                    Pic("🔥", 400, 300, 220).Moves(90, 400, .2f, .5f), Pic("🔥", 400, 300, 220).Moves(720, 400, .4f, .5f)))),
            ("Who has claws, feathers and a pink dress?", "Pip", "Hello! I'm the youngest dinosaur.", [], View(Place.Garden, 1.2f, 0, 20,
                    Spot("long neck", Dinosaur, -480, 10, 760),
                    Spot("Pip", 380, -100, 420, 620, Friend("pip", 380, Pose.Stand, 1.2f, -410), Friend("pip", 380, Pose.Dance, 1.2f, -410)))
                .OnceFound("Pip", View(Place.Hills, 1.2f, 0, 20,
                    // A photo of the whole family.
                    Pic(Dinosaur, -430, 110, 860), Pic("🦖", 560, 80, 820), Pic(Feathered, -330, -250, 320), Friend("pip", 70, Pose.Cheer, 1.15f, -410), Pic("🐔", 420, -250, 300)))),
        ];
        // The table is walked through three times, for the praise, for its sound and for the
        // questions, so all three have the same order. Pip's row is the exception. She speaks her
        // praise herself, where the others pass null as the voice, and her wrong answers are
        // dressed friends, which are nodes and don't fit into an array of sprites, so her Others
        // stays empty. Both tests compare with the text Pip, so a new name has to be changed
        // there, too.
        return By(new C9_L10_V7
        {
            right_text = [.. asked.Select(a => a.Right)],
            right_audio = [.. asked.Select(a => Spoken(a.Right, a.Answer == "Pip" ? "pip" : null))],
        }, () => AskOnPages(Place.Jungle, "owl", [.. asked.Select(a => a.Answer == "Pip" ? new QuestionPage(a.Line, a.Answer, a.Page).Or(Dressed("rabbit", "#57C568"), Dressed("mouse", "#FFC93C")) : new QuestionPage(a.Line, a.Answer, a.Page).Or(a.Others))]));
    }

    /// <summary>
    /// A tour comes first and then a quiz about the same things. The order of finds is the order of
    /// the tour, while asked has an order of its own and names a find by its exact text. Six things
    /// are shown and five are asked for: the footprint has a page and a line, but is neither a
    /// question nor an answer.
    /// </summary>
    public Node V8()
    {
        (string Name, string Told, Node Page)[] finds =
        [
            ("the egg", "This egg is made of stone. | Fox tried to boil it.",
                View(Place.Museum, Mood.Day, 1.5f, Case(200, 520, "🥚"), Friend("fox", 720, Pose.Hold, 1, -420, "🥄").Feels(Feeling.Shy), Friend("mouse", -600, Pose.Point, .9f, -410))),
            ("the tooth", "Here's a tooth. It's longer than I am!",
                View(Place.Museum, 1.7f, 0, 40, Pic(Fang, 260, -10, 860), Friend("mouse", -430, Pose.PointUp, 1.05f, -410))),
            ("the feather", "A feather lay in the mud and left its picture.",
                View(Place.Museum, Mood.Day, 1.3f, Case(240, 600, Mud), Pic("🪶", 760, -170, 420).Wobbles(14, .4f), Friend("mouse", -520, Pose.Point, 1.05f, -410))),
            ("the footprint", "Somebody enormous walked here. | Now I have breakfast in the footprint.",
                View(Place.Beach, 2, 0, 330, InTheSand(160, 1400), Friend("mouse", 160, Pose.Eat, .8f, -210, "🧀"), Pic("☕", 420, -170, 150))),
            ("the claw", "This claw was sharper than Grandma's needle.",
                View(Place.Museum, Mood.Day, 1.4f, Case(100, 500, StoneClaw), Friend("grandma", 680, Pose.Hold, 1.05f, -430, "🪡").Feels(Feeling.Surprised), Friend("mouse", -600, Pose.Point, .9f, -410))),
            ("the shell", "This mountain was once at the bottom of the sea.",
                View(Place.Mountains, 1.2f, 0, 20, Pic("🐚", 300, -100, 620), Friend("mouse", -560, Pose.Point, 1, -410), Rises(), Pic("🐟", -100, 230, 300).Comes(1))),
        ];
        // Each question gets these same five names, and each name is right once. No name stands
        // here at the place it has in asked, so counting along doesn't help: the egg is asked for
        // first and stands second.
        string[] answers = ["the feather", "the egg", "the claw", "the shell", "the tooth"];
        (string Line, string Answer)[] asked =
        [
            ("What did Fox put into hot water?", "the egg"),
            ("What is longer than I am?", "the tooth"),
            ("What is soft, but left its picture?", "the feather"),
            ("What could open a tin?", "the claw"),
            ("What tells us about an old sea?", "the shell"),
        ];
        // Text and voice come from the same string, so a | divides both alike. The voice is
        // Mouse's for the whole tour, also where Fox or Grandma is on the page.
        static Description Told(string told) => new() { _descriptionText = Lines(told), _descriptionAudio = InOneBreath(told, "mouse") };
        var model = Sentences.WordModel(62, 0, -12);
        // The label is renamed on the model itself, before the model goes into the part as
        // ans_btn. After this line it can't be found as Txt any more.
        model["Txt"].Name = "BT_text";
        // While something is told, its page is there instead of the hall.
        var hall = View(Place.Museum, Mood.Day, 1.3f, Near("open door", 700, 20, 900), Case(240, 420, StoneClaw), Pic("🧀", 700, -230, 420), Friend("mouse", -380, Pose.Wave, 1.3f, -410));
        // The loop takes the tuples apart, but page is still the node that goes into the museum
        // below, so what is added here is there, too. It has to come after hall, because each
        // Instead points at it.
        foreach (var (_, _, page) in finds) page.Add(new Instead { of = hall });
        // Each question has a page of its own, left of the boards, and what was found last is there, too.
        Node riddles = new("page")
        {
            With =
            {
                new ShowsRiddle(),
                View(Place.Kitchen, 1.5f, 0, 60, Friend("fox", -660, Pose.Cook, 1.1f, -420).Feels(Feeling.Hungry), Pic("boiling-pot", -60, -130, 620)).Bare(),
                View(Place.Museum, Mood.Day, 1.6f, Pic("boiling-pot", -780, -270, 280), Pic(Feathered, -780, -90, 220).Bobs(0, 40, .2f), Friend("mouse", -360, Pose.PointUp, 1.4f, -410), Pic("tape-measure", 120, -210, 400)),
                View(Place.River, 1.4f, 0, 40, Pic("🪨", 140, -170, 500), Friend("owl", -330, Pose.Hold, 1.2f, -410, "🔍"), Friend("mouse", -760, Pose.Carry, .9f, -410, Fang)),
                View(Place.Kitchen, Mood.Evening, 1.4f, 0, 50, Friend("grandma", -620, Pose.Pull, 1.15f, -420).Feels(Feeling.Effort), Pic("🥫", -80, -130, 560), Pic("🪶", -600, 330, 190)).Bare(),
                View(Place.Mountains, 1.2f, 0, 20, Friend("mouse", -700, Pose.Eat, .95f, -410, "🥫"), Rises(), Pic("🐠", -250, 260, 330).Bobs(0, 60, .3f), Pic("🐙", 180, -60, 480).Bobs(0, 50, .6f)),
                // One still hears it.
                View(Place.Museum, Mood.Day, 1.4f, Pic("🐚", 60, -110, 620), Friend("mouse", -480, Pose.Listen, 1.3f, -410).FacingRight()),
            },
        };
        // The tour has 1 + 6 + 1 = 8 descriptions, greeting first, so the find at index n is told
        // at n + 1. In mainObj the finds hang in rows of three, made by Chunk(3): the claw has
        // index 4, so it is the second in the second row and is told at 5. A seventh find would
        // open a third row. Every problem shares the one answers array, so a change to it reaches
        // all the questions.
        var part = new C9_L10_V8
        {
            descripts =
            [
                Told("Welcome to my fossil tour! | Please don't sneeze."),
                .. finds.Select(f => Told(f.Told)),
                Told("Thank you for coming! | The exit is behind the cheese."),
            ],
            problems = [.. asked.Select(a => new Question_C9_L10_V8
            {
                _questionText = a.Line,
                _questionAudio = Spoken(a.Line, "mouse"),
                _selecting_answers = answers,
                _answer = a.Answer,
            })],
            s_parent = Group("stage", 0, 0, World.Width, World.Height),
            ans_btn = model,
            btn_Box = new Node("answers") { AnchorMin = new(.74f, .19f), AnchorMax = new(.98f, .87f), Size = Vector2.Zero },
            mainObj = Group("museum", 0, 0, World.Width, World.Height,
                Group("finds", 0, 0, World.Width, World.Height,
                    finds.Chunk(3).Select(row => Group("row", 0, 0, World.Width, World.Height, row.Select(find => Group(find.Name, 0, 0, World.Width, World.Height, Later(Named("mark", find.Page))))))),
                hall),
            quizObj = riddles.Fill(),
        };
        // The riddles have six views for five questions: the sixth, with the shell that one still
        // hears, is for the time after the last answer. A new question therefore needs its view
        // before that one.
        return On(Place.Museum, Scene(part, part.s_parent, part.btn_Box, Models(part.ans_btn, part.mainObj, part.quizObj)));
    }

    /// <summary>
    /// There are seven questions, one for each word of the lesson, and a last view in which the egg
    /// is open. The number of answers chooses the egg, so questions and cracks have to be equally
    /// many.
    /// </summary>
    public Node V9()
    {
        // The dirty bear has a variable because the question about the enormous footprint needs
        // him twice: he stands on its page, and the Instead in the right Spot points at him, so
        // that the bear in the bath takes his place.
        Node dirty = Friend("bear", -420, Pose.Stand, 1.05f, -420).Dressed("#8B5E4A", "#6B4636"), fishing = Friend("bear", -480, Pose.Fish, 1, -420);
        // An old egg lies in its nest, and with each answer something moves in it.
        string[] cracks = ["", "", "M -70 -40 L -30 -10 L -10 -50", "M -90 -30 L -40 0 L -10 -50 L 30 -10", "M -100 -30 L -50 10 L -10 -50 L 40 0 L 90 -50",
            "M -104 -30 L -50 10 L -10 -50 L 40 0 L 100 -50 M -10 -50 L 0 -110", "M -104 -30 L -50 10 L -10 -50 L 40 0 L 100 -50 M -10 -50 L 0 -110 M 40 0 L 50 70"];
        // The number of answers picks the crack and sets the wobble: 0 gives none, 1 gives 3 and 6
        // gives 18. Where there is no path to draw, null goes to AsOne in place of a Stroke. The
        // paths are drawn around the middle of the egg, which is at 0, 0 in this group, so they
        // stay on the shell when the group is moved.
        Node Egg(int answers) => Group("egg", -815, -215, 0, 0,
            Oval(0, -95, 270, 90, "#B9854F", "#8A5A3C"), AsOne(Pic("🥚", 0, 0, 290), cracks[answers] == "" ? null : Stroke(cracks[answers], 9, "#7A4A2E")).Wobbles(answers * 3, .3f)).With(answers);
        // WithCounter gets two things, the questions and the view that closes the scene. The
        // question about the enormous footprint has no Or, as its page brings its own wrong
        // answers: the prints are 200, 340 and 820 wide, and the right one has to stay clearly the
        // largest.
        var quiz = WithCounter(By(new C9_L10_V9(), () => AskOnPages(Place.Beach, "pip",
            new QuestionPage("It was longer than two buses, and it laid eggs.", "dinosaur", View(Place.Jungle, 1.1f, 0, 20,
                Spot("crocodile", "🐊", -400, -200, 400),
                Spot("dinosaur", 380, 40, 900, 860, Pic(Dinosaur, 380, 40, 900), Pic(Dinosaur, 380, 40, 900).Wobbles(3, .2f), Pic("🥚", 60, -270, 230).Comes(.2f), Pic("🥚", 260, -280, 230).Comes(.5f)))).Or("🐢", "🦣"),
            new QuestionPage("An eagle catches fish with them.", "claws", View(Place.River, 1.2f, 0, 20,
                Spot("feather", "🪶", -380, -150, 340),
                Spot("claws", 380, 0, 560, 560, Pic(Claws, 380, -30, 560), Pic("🦅", 380, 200, 560).Bobs(0, 60, .4f), Pic("🐟", 380, -330, 330).Moves(380, -90, .2f, .5f)))).Or("🪺", "🥚"),
            new QuestionPage("Hot red rock comes out of its top. What is it?", "volcano", View(Place.Mountains, 1.1f, 0, 20,
                Spot("iceberg", "ice-mountain", -400, -110, 460),
                Spot("volcano", 360, 0, 700, 800, Pic(Volcano, 360, -10, 860), Pic(Volcano, 360, -10, 860).Wobbles(3, .1f),
                    AsOne(new[] { -260, 0, 260 }.Select((x, i) => Pic("🔥", 360, 300, 200).Comes(.1f).Moves(360 + x, 430 - i % 2 * 90, .2f, .5f))),
                    Friend("fox", -60, Pose.Run, .8f).Moves(-1200, Ground, .5f, 1)))).Or("⛲", "⛺"),
            new QuestionPage("It shows us who walked here millions of years ago.", "fossil", View(Place.Garden, 1.5f, 0, 40,
                Spot("worm", "🪱", -400, -220, 330),
                Spot("fossil", 360, -80, 620, 560, Pic(Fossil, 360, -80, 620), Pic(Fossil, 360, -80, 620), Pic(Feathered, 360, -60, 620).Comes(.2f).Wobbles(7, .8f)))).Or("🪨", "🐚"),
            new QuestionPage("Be careful! Which one is sharp?", "sharp", View(Place.Kitchen, 1.6f, 0, 60,
                Spot("spoon", "🥄", -380, -200, 420),
                Spot("sharp", 380, -60, 520, 560, Pic("✂️", 380, -60, 520).Floating(), Pic("🍅", 380, -220, 420), Pic("✂️", 380, 230, 460).Moves(380, 20, .1f, .3f), Pic("💦", 640, 60, 300).Comes(.4f))).Bare()).Or("frying-pan", "🥣"),
            new("Bear wants a bath. Which footprint is enormous?", "enormous", View(Place.Beach, 2, 0, 330,
                dirty,
                Spot("small", -190, -270, 220, 200, InTheSand(-190, 200)), Spot("larger", 80, -250, 300, 240, InTheSand(80, 340)),
                Spot("enormous", 560, -190, 640, 460, InTheSand(560, 820),
                    new Instead { of = dirty }, InTheSand(470, 900), Friend("bear", 470, Pose.SitOnTheGround, .95f, -240).Feels(Feeling.Happy),
                    Pic("🫧", 240, 60, 260).Comes(.2f), Pic("🫧", 700, 130, 300).Comes(.4f), Pic("rubber-duck", 720, -200, 200)))),
            new QuestionPage("It's longer than a hundred grandmothers' lives!", "millions of years", View(Place.Forest, Mood.Evening, 1.3f, 0, 40,
                Friend("grandma", -20, Pose.Stand, .85f).Feels(Feeling.Surprised),
                Spot("one hour", "⏰", -640, -250, 300), Spot("a week", "📅", -400, -250, 300),
                Spot("millions of years", 380, -40, 620, 760, Pic("⏳", 380, -40, 760).Floating(), Pic("⏳", 380, -40, 760).Floating().Turns(180, .1f, .9f), Friend("pip", 760, Pose.Sleep, .6f, -380).Comes(.9f)))).Or("🎂"))),
            View(Place.Garden, Mood.Evening, 1.5f, 0, 50,
                Oval(330, -330, 760, 200, "#B9854F", "#8A5A3C"), Pic(Feathered, 330, -70, 560).Floating().Bobs(0, 60, .3f),
                Cut("M -190 -60 L -120 0 L -60 -60 L 0 0 L 60 -60 L 120 0 L 190 -60 Q 190 130 0 140 Q -190 130 -190 -60 Z", 12, "#F0B98A", "#D08A58").At(330, -260),
                Friend("pip", -380, Pose.Mouth, 1.45f, -430).Feels(Feeling.Surprised), Pic("💕", 0, 330, 230).Comes(.8f)));
        // All the eggs, for 0 to 6 answers, lie at the same place, and With sets them apart by
        // their number. The egg for 0 is there before the first answer and the egg for 6 during
        // the seventh question. After the seventh answer the closing view follows with the open
        // shell, so no egg for 7 is needed.
        for (var i = 0; i < cracks.Length; i++) quiz.Add(Egg(i));
        return quiz.Ends("pip", "Mum? No, you're my great-great-grandmother!");
    }
}
