/*
 * Builds three exercises about first aid: questions asked by Grandpa's family, a tale about
 * Teddy's hospital followed by word cards, and a stall where a robot learns to help. Each public
 * method lays out a tree of nodes and gives its questions as data to a script class, which runs
 * them. Components in the trees, ThreeAtATime, TurnsWithPatients and GetsWell, read on each frame
 * how far the running exercise is and show the children that belong to it. So two things tie the
 * data together: lists must be in the order of the questions, and an answer must be written just
 * like the name of its node or picture.
 */
using static Kestova.Camps.FirstAid;

namespace Kestova.Camps;

// Grandpa's family looks for what helps, Teddy has a hospital, and a robot learns first aid.
public sealed partial class C6_L18
{
    /// <summary>
    /// Sixteen questions share seven answers. The places, the entries of Beside and the questions
    /// are matched by index alone, so one that is put in, taken out or moved must be so in all
    /// three. The speakers change at 5 and 10, the same numbers that C6_L18_V3 has in Speakers.
    /// </summary>
    public Node V3()
    {
        // It fills the place of the picture before the answer, which V3 leaves empty because the
        // room and the three answers are already the scene. Each call makes a new group, so no two
        // questions share a node.
        static Node Nothing() => Group("", 0, 0, 0, 0);
        // She has the argument order of Grandpa and Jun, so holds can follow y directly. In the
        // kitchen y is raised to -330, which puts her higher at the near table.
        static Node Grandma(float x, Pose pose, float size = 1.2f, float y = -450, Sprite? holds = null) => Friend("grandma", x, pose, size, y, holds);
        // Each question is asked somewhere else.
        Backdrop[] places =
        [
            new(Place.Hospital), new(Place.Garden), new(Place.LivingRoom), new(Place.Room), new(Place.Bedroom, Mood.Evening), new(Place.Kitchen), new(Place.Theatre), new(Place.LivingRoom, Mood.Night),
            new(Place.Hospital, Mood.Evening), new(Place.LivingRoom), new(Place.Bedroom), new(Place.Classroom), new(Place.Park), new(Place.Playground), new(Place.Room, Mood.Evening), new(Place.Kitchen, Mood.Evening),
        ];
        // One room for each question, in the same order, because ThreeAtATime shows the child with
        // the number of the question. The remainders vary the view so that a place used twice
        // doesn't look the same: question 5 gets 1.4 + 2 * .2 = 1.8 and 1 * 150 - 220 = -70. The
        // pattern starts again after twelve.
        var rooms = AsOne(places.Select((place, i) => Later(View(place, 1.4f + i % 3 * .2f, i % 4 * 150 - 220, 60).Bare())));
        // Whatever may help is in somebody's hands, or where one uses it.
        const float high = 560, feet = -.46f * high;
        // Playing wants two pictures, and who is a function so that each of them is a node of its
        // own. The name is what ThreeAtATime and the questions look for. The height of 560 matters
        // too, as ThreeAtATime lifts an answer by .46 of its height, the same share that feet
        // takes off.
        static Node Has(string name, Func<Node> who) => Playing(name, 0, 0, 400, high, who(), who());
        // The figure stands on the lower line of its answer, at feet = -257.6. That is a constant,
        // so this static function may use it. OnCrutches takes no y, which is why the bear is
        // shifted by feet - Ground instead to come down to the same line.
        static Node Holds(string who, Sprite what, float size = 1.1f) => Friend(who, 0, Pose.Hold, size, feet, what);
        // Each question has the speaker, the line, the right answer, what is said when it is right
        // and when it is wrong, and the pictures before and after. ThreeAtATime adds the right
        // answer to the two in Beside, so Beside must not name it again, and a question without an
        // entry there would throw. Feet has an entry for each place, so First, Step and Up aren't
        // used here. An answer's centre is at -375 + .46 * 560 = -117.4, and its figure's feet are
        // 257.6 below that, at -375 again.
        return new C6_L18_V3().Of(Place.Hospital,
            [
                rooms,
                Named("back", AsOne(
                    Has("thermometer", () => Holds("fox", Degrees)),
                    Has("plaster", () => AsOne(Pic("🧸", 0, feet + 210, 440), Pic(Plaster, 60, feet + 340, 170))),
                    Has("pill", () => AsOne(Table(0, feet, 380, 210, "#CDEBE6"), Pic("🥛", -90, feet + 320, 220), Pic(Tablet, 90, feet + 280, 150))),
                    Has("tea", () => Holds("rabbit", "tea")),
                    Has("X-ray", () => Holds(Doctor, XRay, 1)),
                    Has("crutches", () => OnCrutches("bear", 0, .95f).At(0, feet - Ground)),
                    Has("bed", () => Pic("🛏️", 0, feet + 160, 500)))).With(
                    new ThreeAtATime
                    {
                        Feet = [.. places.Select(_ => SideBySide(3, 450).Select(x => new Vector2(240 + x, -375)).ToArray())],
                        Rooms = rooms,
                        Beside =
                        [
                            "thermometer, crutches", "bed, plaster", "pill, tea", "tea, thermometer", "X-ray, tea", "plaster, thermometer", "pill, plaster", "X-ray, thermometer",
                            "plaster, X-ray", "bed, plaster", "X-ray, crutches", "crutches, pill", "plaster, X-ray", "bed, tea", "pill, thermometer", "thermometer, tea",
                        ],
                    }),
            ],
            ("grandpa", "I want to see my bones. What do I need?", "X-ray", "An X-ray! My bones are smiling.", "I can't see my bones there.", Nothing(), View(Place.Hospital, 2, 0, 40, Pic(XRay, 130, 20, 940).Floating(), Grandpa(-640, Pose.Wave, 1))),
            ("grandpa", "My foot mustn't touch the ground. How do I walk?", "crutches", "Crutches! Click, clack, out of my way!", "I can't walk with that!", Nothing(),
                View(Place.Street, 1.4f, 200, 40, OnCrutches("grandpa", -330, 1.15f).Moves(160, 0, .1f, 2.4f), Friend("🐈", 560, Pose.Jump, .9f, -430), Friend("snail", 800, size: .8f, y: -430))),
            ("grandpa", "I feel hot. How hot am I?", "thermometer", "The thermometer says thirty-seven. I'm fine!", "There are no numbers on that.", Nothing(),
                View(Place.Hospital, 1.7f, -300, 40, Pic(Degrees, 380, 0, 760).Floating(), Text("37", 300, -110, 330, 400, color: Color.Red, weight: 800), Grandpa(-560, Pose.Cheer, 1.05f))),
            ("grandpa", "The cat loves me too much. Look at my finger!", "plaster", "A plaster, and the cat says sorry.", "That doesn't stick to a finger.", Nothing(),
                View(Place.LivingRoom, 1.8f, 200, 40, Grandpa(-330, Pose.PointUp, 1.35f, -440).Feels(Feeling.Laughs), Pic(Plaster, -100, 392, 110), Friend("🐈", 430, Pose.Bow, 1.6f, -440))),
            ("grandpa", "The doctor says, \"You must rest.\" Where do I go?", "bed", "To bed! My book is there already.", "I can't sleep in that!", Nothing(),
                View(Place.Bedroom, 1.5f, 0, 40, Grandpa(-60, Pose.SleepInBed, 1.5f, -440).Feels(Feeling.Happy), Pic("📖", -330, 60, 360)).Bare(Furnishing.Bed)),
            ("grandma", "It's tiny, and I take it with water.", "pill", "One pill, one sip, all done.", "That's too big for my mouth!", Nothing(), View(Place.Kitchen, 1.9f, 200, 40, Grandma(-330, Pose.Drink, 1.25f, -330, "🥛"), NearTable(-150, "#C9B4F2"), Oval(260, -190, 360, 90, Color.White, "#DCE6F2"), Pic(Tablet, 260, -170, 110))),
            ("grandma", "My throat wants something warm with honey.", "tea", "Tea! My throat is singing again.", "I can't drink that.", Nothing(), View(Place.Theatre, 1.4f, 0, 40, Grandma(-130, Pose.Sing, 1.35f, -450), Pic("tea", 560, -160, 420).Floating())),
            ("grandma", "Grandpa has new legs. I can hear them on the stairs!", "crutches", "Yes, his crutches are waking up the whole house.", "That makes no noise.", Nothing(),
                View(Place.LivingRoom, Mood.Night, 1.4f, -200, 40, Pic("stairs", 330, -80, 860).Floating(), OnCrutches("grandpa", 330, .7f).At(330, 190),
                    Friend("jun", -640, Pose.Ears, 1.15f, -430).Wears(Clothes.Pyjamas), Friend("mum", -280, Pose.Ears, .95f, -430).Wears(Clothes.Pyjamas))),
            ("grandma", "Panda is red and hot. What do I put under his arm?", "thermometer", "A thermometer. Don't laugh, Panda!", "That tells me nothing.", Nothing(),
                View(Place.Hospital, 1.7f, 200, 40, Friend("panda", -60, Pose.Laugh, 1.7f, -480), Pic(Degrees, 190, -90, 330))),
            ("grandma", "It's a photo of Grandpa's bones!", "X-ray", "An X-ray! It looks good over the sofa.", "That isn't a photo.", Nothing(),
                View(Place.LivingRoom, 1.3f, 0, 0, Furniture("sofa", 60, -230, 1.5f), Pic(XRay, 60, 290, 420).Wobbles(4, .3f), Grandma(-620, Pose.Clap)).Bare()),
            ("jun", "It's noon, and Grandpa is snoring. Where can he lie down?", "bed", "Rest! A bed is good medicine.", "He can't lie on that.", Nothing(),
                View(Place.Bedroom, 1.4f, 300, 40, Grandpa(130, Pose.SleepInBed, 1.3f, -440), Pic("💤", 130, 330, 300), Jun(-680, Pose.Hush, 1.2f)).Bare(Furnishing.Bed)),
            ("jun", "My knee says \"Ouch!\" It wants a sticker.", "plaster", "A plaster with a dinosaur, please!", "That isn't a sticker.", Nothing(),
                View(Place.Playground, 1.6f, 0, 40, Pic(Plaster, 200, 0, 860).Floating(), Pic("🦖", 200, 0, 260), Jun(-600, Pose.Cheer))),
            ("jun", "Can I race Grandpa? He has four legs!", "crutches", "Ready, steady, click!", "Those aren't legs.", Nothing(),
                View(Place.Park, 1.3f, 0, 40, OnCrutches("grandpa", -430, 1).Moves(260, 0, .1f, 2), Jun(-760, Pose.Run, 1.1f).FacingRight().Moves(-200, -430, .1f, 2), Box(560, -100, 22, 660, 11, "#B9763B"), Pic("🏁", 720, 100, 340))),
            ("jun", "Teddy is hot. I must write down a number.", "thermometer", "The thermometer says a hundred. Poor Teddy!", "I need a number!", Nothing(),
                View(Place.Room, 1.7f, -200, 40, Pic("🧸", -230, -60, 760).Floating(), Pic(Degrees, 280, 40, 400), Text("100", 220, 560, 300, 500, color: Color.Red, weight: 800))),
            ("jun", "Can we see the coin in Piggy's tummy?", "X-ray", "An X-ray shows it. Piggy is rich!", "We can't look inside with that.", Nothing(),
                View(Place.Room, 1.8f, 200, 40,
                    Panel("plate", 0, 30, 1000, 840, "#2A4068", Pic("piggy-bank", 0, 0, 720).Lit("#7FA6D6"),
                        AsOne(InRows(6, 3, 130, 130, 0, -30).Select(at => Pic("🪙", at.X, at.Y, 120)))))),
            ("jun", "Grandma's medicine is as small as a pea.", "pill", "A pill! And children mustn't touch it.", "That isn't as small as a pea!", Nothing(),
                View(Place.Kitchen, 1.8f, -200, 40,
                    // In a box with a lock, and far up.
                    Plank(330, 60, 860, 50), Panel("box", 330, 220, 460, 270, "#F5F8FF", Pic(Tablet, 0, 20, 190), Pic("🔒", 150, -70, 130)), Box(330, 375, 500, 60, 20, "#F0525A", "#C23A48"),
                    Jun(-690, Pose.PointUp, 1.1f), Grandma(-240, Pose.Refuse, 1.05f, -430))));
    }

    /// <summary>
    /// The eight words of V4 with their pictures, made once and shared by all calls. Each name must
    /// be written exactly as the patients need it. Two don't take a picture of their own name: the
    /// doctor is the figure used elsewhere, and the cough is shown by the panda.
    /// </summary>
    static readonly (string Name, Sprite Picture)[] aid =
        [
            ("thermometer", PictureOf("thermometer")), ("plaster", PictureOf("plaster")), ("X-ray", PictureOf("X-ray")), ("crutches", PictureOf("crutches")), ("pill", PictureOf("pill")), ("rest", PictureOf("rest")), ("doctor", Doctor),
            ("cough", "panda cough"),
        ];

    // A bed that one sees from its foot.
    static Node BigBed(Node who, params IEnumerable<Node> over) => AsOne(
        [Box(-60, 40, 1060, 640, 90, "#C98E5C", "#9A6844"), Pic("pillow", -60, 130, 860), Duvet(-60, -310, 1120, 300, "#9BD3F5"), who, .. over]);

    // First Teddy is ill, and then he is the doctor.
    public Node V4()
    {
        // A page as large as the world, holding only what is new. Pages two to nine don't draw the
        // bed again: their numbers fit Teddy as the first page lays him at x -60, so moving him
        // there means moving the mask, the duvet and the plaster too. The last page brings a whole
        // View of its own.
        static Node Comes(params IEnumerable<IPiece?> with) => Later(Group("page", 0, 0, World.Width, World.Height, with));
        // Her place and size are fixed, so from page to page she changes only her pose and her
        // face and doesn't jump about.
        static Node Mei(Pose pose, Feeling feels = Feeling.None) => Friend("mei", -740, pose, 1.3f, -450).Feels(feels);
        (string Line, Node Page)[] day =
        [
            ("Teddy's hospital is open today!",
                View(Place.Hospital, 1.3f, 0, 40,
                    BigBed(Pic("🧸", -60, 60, 660).Floating()),
                    Panel("sign", 60, 460, 760, 120, Color.White, new Springy(), Text("TEDDY'S HOSPITAL", 76, 0, 0, 740, color: "#F2364D", weight: 800))).Bare()),
            ("A thermometer for his fever.", Comes(Mei(Pose.Point), Big(Degrees, 150, -30, 330).Comes(.4f), Pic("💦", -330, 310, 170))),
            ("A plaster for his ear.", Comes(Mei(Pose.PointUp), Big(Plaster, 120, 290, 230).Comes(.3f))),
            ("An X-ray: cotton wool, and a key!", Comes(Mei(Pose.TakeAPhoto), Big("X-ray of teddy", -60, 20, 780).Comes(.4f))),
            ("Crutches for his short legs.", Comes(Mei(Pose.Cheer), Pic(Crutches, -440, -70, 700).Turned(45), Pic(Crutches, 320, -70, 700).Turned(45))),
            ("A pill, but it's just a button.", Comes(Mei(Pose.Laugh), Pic("button", 640, 190, 420).Moves(-60, 90, .6f, .7f).Grows(.4f, .6f, .7f))),
            ("Rest, Teddy! Close your eyes.", Comes(Mei(Pose.Hush), Pill("mask", -60, 240, 330, 100, "#7A5BD6", AsOne(new[] { -72, 72 }.Select(eye => Stroke("M -36 8 Q 0 -30 36 8", 9, Color.White).At(eye, 0)))), Duvet(-60, -250, 1120, 420, Color.Blue), Pic("💤", 330, 300, 250))),
            ("The doctor is listening to his heart.", Comes(Friend(Doctor, 560, Pose.Listen, 1.3f, -440), Big("❤️", -60, -50, 230))),
            ("He has a cough. It sounds like a squeak.", Comes(Pic("💨", 250, 120, 330), Friend("mouse", 640, Pose.Ears, 1.2f, -430), Mei(Pose.Shoulders, feels: Feeling.Worried))),
            ("Now Teddy is the doctor. Help him!", Comes(
                View(Place.Hospital, Mood.Evening, 1.6f, -300, 60, Pic("🧸", -330, -80, 860).Floating(), Big("🩺", -330, -190, 480),
                    Friend("🦁", 330, Pose.Sneeze, 1.1f, -420).Feels(Feeling.Sick), Friend("🐮", 740, Pose.Shoulders, 1, -420).Feels(Feeling.Cries)).Bare())),
        ];
        // He visits each of them at home, and whoever gets what helps is well again.
        static (Node Home, string Line, string Needs) At(string line, string needs, Backdrop home, string who, Pose pose, Feeling feels, params IEnumerable<IPiece?> with)
        {
            // Three steps of size, chosen by name: the mouse is drawn at 1.75, the owl and Pip at
            // 1.45, and whoever isn't listed, such as the lion, at 1.25. The same size is used
            // before and after the help, so nobody grows by getting well.
            var size = who is "mouse" ? 1.75f : who is "owl" or "pip" ? 1.45f : 1.25f;
            // It takes who and size from the call around it, so it can't be static. Each call
            // makes a new figure, which is needed because the ill one and the well one are both in
            // the tree.
            Node Seen(Pose does, Feeling looks, Sprite? holds = null) => Friend(who, -60, does, size, -430, holds).Feels(looks);
            // GetsWell shows the first child until the word is found and the second one from then
            // on, so the ill figure must come before the well one. For the rabbit that is a sad
            // one standing, then OnCrutches at the same x and size. With "cough" the pose stays
            // and the patient sneezes, since the word names the trouble and not the cure. The last
            // case is meant for "pill", but it takes any other word as well, so a misspelt need
            // gives a glass and a tablet and no error.
            return (View(home, 1.4f, 200, 40, [.. with, AsOne(new GetsWell(), Seen(pose, feels), Later(needs switch
            {
                "thermometer" => Seen(Pose.Hold, Feeling.Happy, Degrees),
                "cough" => AsOne(Seen(pose, Feeling.Sneezes), Pic("💨", 260, 120, 330)),
                "doctor" => AsOne(Seen(Pose.Stand, Feeling.Happy), Medic(330, Pose.Listen, .9f, -430), Pic("❤️", -60, -180, 200)),
                "plaster" => AsOne(Seen(Pose.Stand, Feeling.Happy), Pic(Plaster, 30, 250, 200)),
                "rest" => AsOne(Seen(Pose.Lie, Feeling.Asleep), Pic("💤", 330, 130, 260)),
                "X-ray" => AsOne(Seen(Pose.Stand, Feeling.Happy), Panel("plate", -60, -210, 460, 440, "#2A4068", Pic("🦴", 0, 0, 400).Turned(45).Lit("#7FA6D6"), Pic("🗝️", 0, 0, 260)).Framed("#8FA3BF")),
                "crutches" => OnCrutches(who, -60, size),
                _ => AsOne(Seen(Pose.Hold, Feeling.Happy, "🥛"), Pic(Tablet, 360, 130, 150).Moves(-60, 20, .2f, .7f).Leaves(1)),
            }))]), line, needs);
        }
        (Node Home, string Line, string Needs)[] patients =
        [
            At("Lion is hot. How hot is he?", "thermometer", new(Place.Desert), "🦁", Pose.Stand, Feeling.Sad, Pic("🌵", -420, -130, 560)),
            At("What's that noise in Frog's throat?", "cough", new(Place.River), "🐸", Pose.Stand, Feeling.Sad, Near("reeds", -440, -250, 560)),
            At("Who can listen to Cow's heart?", "doctor", new(Place.Farm), "🐮", Pose.Stand, Feeling.Scared, Pic("🐝", -400, 260, 200).Bobs(0, 50, .2f)),
            At("Monkey has a cut on his head. Cover it!", "plaster", new(Place.Jungle), "🐵", Pose.Stand, Feeling.Sad, Pic("🥥", -400, -330, 260)),
            At("Bear is so tired. What must he do?", "rest", new(Place.Forest), "bear", Pose.Stand, Feeling.Sad, Pic("🍯", -400, -290, 330)),
            At("There is a key in Robot. Look inside!", "X-ray", new(Place.Laboratory), "robot", Pose.Stand, Feeling.Surprised, Pic("🔧", -400, 160, 260)),
            At("Rabbit's foot hurts. How can she walk?", "crutches", new(Place.Garden), "rabbit", Pose.Stand, Feeling.Sad, Pic("🥕", -420, -300, 300), Pic("💫", -260, -300, 200)),
            At("Pig's head hurts. What can the doctor give him with water?", "pill", new(Place.Kitchen), "🐷", Pose.Stand, Feeling.Hungry, Pic("🎂", -430, -290, 330)),
            At("Tiger must [rest].", "rest", new(Place.CampSite, Mood.Night), "🐯", Pose.Stand, Feeling.Tired),
            At("Fox can't walk without his [crutches].", "crutches", new(Place.Snow), "fox", Pose.Stand, Feeling.Sad, Pic("🎿", -420, -250, 420)),
            At("Panda is calling the [doctor].", "doctor", new(Place.LivingRoom, Mood.Evening), "panda", Pose.Head, Feeling.Scared),
            At("Owl is hot. The [thermometer], please!", "thermometer", new(Place.Library), "owl", Pose.Stand, Feeling.Tired, Pic("📚", -420, -290, 330)),
            At("There's a key in Zarir, too. Take an [X-ray]!", "X-ray", new(Place.Castle, Mood.Evening), "zarir", Pose.Stand, Feeling.Surprised, Pic("🚪", -400, -130, 620)),
            At("A [plaster] for Cat's head, please!", "plaster", new(Place.Street), "🐱", Pose.Stand, Feeling.Cries, Pic("🪴", -420, -290, 330).Turned(70)),
            At("A very small [pill] for Mouse!", "pill", new(Place.Bedroom, Mood.Night), "mouse", Pose.Stand, Feeling.Sad, Pic("🧀", -400, -270, 380)),
            At("Pip's throat is so noisy! She has a [cough].", "cough", new(Place.Park, Mood.Rain), "pip", Pose.Shelter, Feeling.Sneezes),
        ];
        // The questions and the homes both come from patients, so they can't get out of step. The
        // first eight patients need each of the eight words once, and so do the last eight, whose
        // lines also have the word itself in brackets. Bracketed word and need must be the same.
        var part = new C6_L18_V4 { problems = [.. patients.Select(p => Ask(p.Line, p.Needs))] };
        // The lines of the tale come from the same array as its pages, so line and page have the
        // same index. One line more is added at the end: eleven lines for ten pages, the last
        // leading over to the cards with words only.
        Tell(part, [.. day.Select(d => d.Line), "The cards have only words now. Teddy can't read. Can you?"]);
        // TurnsWithPatients changes the home only while a word is looked for and none is found. So
        // the old home stays after a right answer, and in that time GetsWell can show its patient
        // well again. The homes must be direct children of that node, one for each patient, as
        // they are chosen by index.
        return On(Place.Hospital,
            Scene(part, AsOne(patients.Select(p => Later(p.Home))).With(new TurnsWithPatients()),
                Pic("🧸", -780, -210, 400).Floating(), Pic("🩺", -780, -250, 230),
                Later(PicturesThenWords.CellsOf(aid, 430, 61).With(new ThreeCells { Below = true, X = 738 })),
                Named("pages", Group("", 0, 0, World.Width, World.Height, day.Select(d => d.Page)))));
    }

    /// <summary>
    /// One opening line and six questions make seven sections, and the seven backdrops are counted
    /// the same way: 0 to 2 are by day, 3 and 4 in the evening, 5 and 6 at night. A new question
    /// needs one more backdrop. Of the seven things on offer the pill is never the right one.
    /// </summary>
    public Node V5()
    {
        // It takes any number of nodes in spite of its name: the picture of the sleeping rabbit
        // has three. They become the single node that a question wants for afterwards.
        static Node Both(params IEnumerable<Node> of) => AsOne(of);
        // Four boxes with things, as on a market.
        static Node Counter() => AsOne([Plank(355, -235, 1190, 350, "#C98E5C"), .. SideBySide(4, 288).Select(x => Box(355 + x, -230, 268, 300, 30, "#FFF6E0", "#F2DDB0"))]);
        // Whoever needs help is placed from here. What for is heard, and not seen.
        const float here = 730;
        // The x is counted from here, so the default puts a figure at 730 - 560 = 170, and -730
        // puts it at 0. Pictures and OnCrutches don't go through this function and must add here
        // themselves, as in here - 560, to stay beside the figure.
        static Node Who(string who, Pose pose, float size = 1.35f, Sprite? holds = null, float x = -560) => Friend(who, x + here, pose, size, -440, holds);
        // The counter belongs to the doctor's answer and is in both of its pictures, so it stays
        // when the doctor leaves it. That answer is listed before the things, which lie in the
        // boxes. Their x starts at -77 and goes on by 288 to 211, 499 and 787, the middles of the
        // four boxes, so both steps must change together. A chosen thing moves from .1 for .6 and
        // leaves at .7, just when it has arrived. The questions have no replies, as Of fills those
        // in empty.
        return new C6_L18_V5().Of(Place.Playground,
            [
                WithEachQuestion(Enumerable.Range(0, 7).Select(i => View(new(Place.Playground, i < 3 ? Mood.Day : i < 5 ? Mood.Evening : Mood.Night), 1.5f, -300, 60).Bare())),
                Plank(-215, 60, 34, 860), Plank(935, 60, 34, 860),
                .. Awning(360, 490, 1200, 9, "#E8505B"),
                Named("back", AsOne(
                [
                    Playing("rest", 735, 130, 420, 340, Pic("hammock", 735, 130, 450), Pic("hammock", 735, 130, 450).Wobbles(7, .1f), Pic("💤", 755, 260, 170)),
                    Playing("doctor", 310, 160, 320, 420, AsOne(Friend(Doctor, 310, Pose.Stand, 1.1f, -330), Counter()), Counter()),
                    Playing("X-ray", XRay, -70, 140, 300, it => it.Moves(-560, 60, .1f, .6f).Leaves(.7f)),
                    .. new (string Name, Sprite Picture)[] { ("crutches", Crutches), ("thermometer", Degrees), ("plaster", Plaster), ("pill", Tablet) }.Select((thing, i) =>
                        Playing(thing.Name, thing.Picture, -77 + i * 288, -225, 255, it => it.Moves(-560, -90, .1f, .6f).Leaves(.7f))),
                ])),
            ],
            ("robot", "I'm learning first aid. Help me!", Who("robot", Pose.Hold, 1.3f, "first-aid-box")),
            ("Pip has fallen over. What does her knee need?", "plaster",
                Who("pip", Pose.Stand).Feels(Feeling.Sad),
                Both(Who("pip", Pose.Cheer), Pic(Plaster, here - 610, -350, 130))),
            ("Rabbit is pale and tired. She wants to race, but she must …", "rest",
                Who("rabbit", Pose.Stand).Feels(Feeling.Sad),
                Both(Pic("hammock", here - 560, -130, 640), Friend("rabbit", here - 560, Pose.Lie, .8f, -190).Asleep(), Pic("💤", here - 400, 200, 200))),
            ("Is Fox's arm broken? What picture do we need?", "X-ray",
                Who("fox", Pose.Stand).Feels(Feeling.Sad),
                Both(Who("fox", Pose.Wave, 1.25f, x: -700), Pic("X-ray of arm", here - 330, 60, 360))),
            ("Panda is as hot as a stove. How hot is that?", "thermometer",
                Who("panda", Pose.Stand).Feels(Feeling.Sad),
                Who("panda", Pose.Hold, 1.35f, Degrees)),
            ("Bear has only one good leg. How can he walk?", "crutches",
                Who("bear", Pose.Stand).Feels(Feeling.Sad),
                OnCrutches("bear", here - 560, 1.15f)),
            ("I don't know what to do! Who can I call?", "doctor",
                Who("robot", Pose.Shoulders).Feels(Feeling.Worried),
                Both(Who("robot", Pose.Clap, 1.1f, x: -730), Who(Doctor, Pose.Wave, 1, x: -400))));
    }
}
