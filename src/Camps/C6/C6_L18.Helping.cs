/*
 * Builds three scenes about first aid, in which a need is described and the thing that helps has
 * to be found. V3 asks sixteen questions from three people, each in front of its own room. V4
 * first tells a story in pages laid over one picture of Teddy, then asks about the same eight
 * things on the cards in aid. V5 has a stall whose things are tried on patients, with a picture
 * before and after. Answers are found by name, so a name must be spelled the same in the choices,
 * the questions and the pictures that show the result.
 */
using static Kestova.Camps.CloseUps;
using static Kestova.Camps.FirstAid;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Grandpa's family looks for what helps, Teddy has a hospital, and a robot learns first aid.
public sealed partial class C6_L18
{
    /// <summary>
    /// Sets up the rooms, the table with seven things and the questions. Rooms and questions are
    /// separate lists matched by position, sixteen of each, so a question that is added or moved
    /// takes its backdrop with it.
    /// </summary>
    public Node V3()
    {
        // Fills a place in each question that needs a node, without drawing anything.
        static Node Nothing() => Group("", 0, 0, 0, 0);
        static Node Grandma(float x, Pose pose, float size = 1.2f, float y = -450, Sprite? holds = null) => Friend("grandma", x, pose, size, y, holds);
        // Short form for scenes in a place's plain mood, with the height fixed at 40. Scenes with
        // a mood or with furniture taken out call View themselves.
        static Node Home(Place place, float zoom, float x, params IEnumerable<IPiece?> with) => View(new(place), zoom, x, 40, with);
        // Each question is asked somewhere else.
        Backdrop[] where =
        [
            new(Place.Hospital), new(Place.Garden), new(Place.LivingRoom), new(Place.Room), new(Place.Hospital, Mood.Evening), new(Place.Kitchen), new(Place.Theatre), new(Place.Bedroom, Mood.Night),
            new(Place.Hospital), new(Place.LivingRoom, Mood.Evening), new(Place.Garden), new(Place.Playground), new(Place.Park), new(Place.Classroom), new(Place.Room, Mood.Evening), new(Place.Kitchen),
        ];
        // The rooms are hidden at first and gathered under one node, which is both drawn in the
        // scene and handed to ThreeAtATime. Zoom goes through 1.4, 1.6 and 1.8 and the sideways
        // shift through -220, -70, 80 and 230, so a place that comes back doesn't look the same:
        // the hospitals at 0, 4 and 8 share the shift -220 but have the zooms 1.4, 1.6 and 1.8.
        var rooms = AsOne(where.Select((place, i) => Later(View(place, 1.4f + i % 3 * .2f, i % 4 * 150 - 220, 60).Bare())));
        // A question has who asks, the line, the name of the right thing, a reply for the right
        // choice, one for a wrong choice, an empty node and the closing picture. The name must be
        // one of the seven on the table. Those seven are all given the same position and size,
        // with ThreeAtATime on the node that holds them. Each is the answer at least once, tea
        // only once, and the X-ray, crutches and thermometer three times.
        return new C6_L18_V3().Of(Place.Hospital,
            [
                rooms,
                Table(235, -440, 1420, 130, "#FFF3D6"),
                PictureQuestions.Lying([.. new (string Name, Sprite Picture)[] { ("thermometer", Degrees), ("plaster", Plaster), ("pill", Tablet), ("tea", "tea"), ("X-ray", XRay), ("crutches", Crutches), ("bed", "🛏️") }
                    .Select(thing => (thing.Name, thing.Picture, 0f, 0f, 400f))]).With(new ThreeAtATime { Rooms = rooms }),
            ],
            ("grandpa", "I want to see my bones. What do I need?", "X-ray", "An X-ray! My bones smile.", "I can't see my bones there.", Nothing(), Ward(2, 0, Pic(XRay, 130, 20, 940).Floating(), Grandpa(-640, Pose.Wave, 1))),
            ("grandpa", "My foot mustn't touch the floor. How do I walk?", "crutches", "Crutches! Click, clack, out of my way!", "I can't walk with that!", Nothing(),
                Home(Place.Street, 1.4f, 200, OnCrutches("grandpa", -330, 1.15f).Moves(160, 0, .1f, 2.4f), Friend("🐈", 560, Pose.Jump, .9f, -430), Friend("snail", 800, size: .8f, y: -430))),
            ("grandpa", "I feel hot. How hot am I?", "thermometer", "The thermometer says thirty-seven. I'm fine!", "There are no numbers on that.", Nothing(), Ward(1.7f, -300, Pic(Degrees, 380, 0, 760).Floating(), Text("37", 300, -110, 330, 400, color: Color.Red, weight: 800), Grandpa(-560, Pose.Cheer, 1.05f))),
            ("grandpa", "The cat loves me too much. Look at my finger!", "plaster", "A plaster, and the cat says sorry.", "That doesn't stick to a finger.", Nothing(),
                Home(Place.LivingRoom, 1.8f, 200, Grandpa(-330, Pose.PointUp, 1.35f, -440).Feels(Feeling.Laughs), Pic(Plaster, -100, 392, 110).Floating(), Friend("🐈", 430, Pose.Bow, 1.6f, -440))),
            ("grandpa", "The doctor says, \"You must rest.\" Where do I go?", "bed", "To bed! My book is there already.", "I can't sleep in that!", Nothing(), View(new(Place.Bedroom), 1.5f, 0, 40, Grandpa(-60, Pose.SleepInBed, 1.5f, -440).Feels(Feeling.Happy), Pic("📖", -330, 60, 360).Floating()).Bare(Furnishing.Bed)),
            ("grandma", "It's tiny, and I take it with water.", "pill", "One pill, one sip, all done.", "That's too big for my mouth!", Nothing(), Home(Place.Kitchen, 1.9f, 200, Grandma(-260, Pose.Drink, 1.6f, -620, "🥛"), Pic(Tablet, 460, 0, 230).Floating())),
            ("grandma", "My throat wants something warm with honey.", "tea", "Tea! My throat sings again.", "I can't drink that.", Nothing(), Home(Place.Theatre, 1.4f, 0, Grandma(-130, Pose.Sing, 1.35f, -450), Pic("tea", 560, -160, 420).Floating())),
            ("grandma", "Grandpa has new legs. I can hear them on the stairs!", "crutches", "Yes, his crutches wake up the whole house.", "That makes no noise.", Nothing(),
                View(new(Place.LivingRoom, Mood.Night), 1.4f, -200, 40, Pic("stairs", 330, -80, 860).Floating(), OnCrutches("grandpa", 330, .7f).At(330, 190), Friend("jun", -640, Pose.Ears, 1.15f, -430).Wears(Clothes.Pyjamas), Friend("mum", -280, Pose.Ears, .95f, -430).Wears(Clothes.Pyjamas))),
            ("grandma", "Panda is red and hot. What do I put under his arm?", "thermometer", "A thermometer. Don't laugh, Panda!", "That tells me nothing.", Nothing(), Ward(1.7f, 200, Friend("panda", -60, Pose.Laugh, 1.7f, -480), Pic(Degrees, 190, -90, 330).Floating())),
            ("grandma", "It's a photo of Grandpa's bones!", "X-ray", "An X-ray! I hang it over the sofa.", "That isn't a photo.", Nothing(), View(new(Place.LivingRoom), 1.3f, 0, 0, Furniture("sofa", 60, -230, 1.5f), Pic(XRay, 60, 290, 420).Floating().Wobbles(4, .3f), Grandma(-620, Pose.Clap)).Bare()),
            ("jun", "Grandpa snores at noon. What does his foot need?", "bed", "Rest! A bed is good medicine.", "He can't lie on that.", Nothing(), View(new(Place.Bedroom), 1.4f, 300, 40, Grandpa(130, Pose.SleepInBed, 1.3f, -440), Pic("💤", 130, 330, 300).Floating(), Jun(-680, Pose.Hush, 1.2f)).Bare(Furnishing.Bed)),
            ("jun", "My knee says \"Ouch!\" It wants a sticker.", "plaster", "A plaster with a dinosaur, please!", "That isn't a sticker.", Nothing(), Home(Place.Playground, 1.6f, 0, Pic(Plaster, 200, 0, 860).Floating(), Pic("🦖", 200, 0, 260).Floating(), Jun(-600, Pose.Cheer))),
            ("jun", "Can I race with Grandpa? He has four legs!", "crutches", "Ready, steady, click!", "Those aren't legs.", Nothing(), Home(Place.Park, 1.3f, 0, OnCrutches("grandpa", -430, 1).Moves(260, 0, .1f, 2), Jun(-760, Pose.Run, 1.1f).FacingRight().Moves(-200, -430, .1f, 2), Pic("🏁", 780, 0, 420).Floating())),
            ("jun", "Teddy is hot. I must write down a number.", "thermometer", "The thermometer says a hundred. Poor Teddy!", "I need a number!", Nothing(), Home(Place.Room, 1.7f, -200, Pic("🧸", -230, -60, 760).Floating(), Pic(Degrees, 280, 40, 400).Floating(), Text("100", 220, 560, 300, 500, color: Color.Red, weight: 800))),
            ("jun", "Can we see the coin in Piggy's tummy?", "X-ray", "An X-ray shows it. Piggy is rich!", "We can't look inside with that.", Nothing(), Home(Place.Room, 1.8f, 200, Panel("plate", 0, 30, 1000, 840, "#2A4068", Pic("piggy-bank", 0, 0, 720).Floating().Lit("#7FA6D6"), AsOne(InRows(6, 3, 130, 130, 0, -30).Select(at => Pic("🪙", at.X, at.Y, 120).Floating()))))),
            ("jun", "Grandma's medicine is as small as a pea.", "pill", "A pill! And children mustn't touch it.", "That isn't as small as a pea!", Nothing(), Home(Place.Kitchen, 1.8f, -200, NearTable(-130, "#FFE9B8"), Pic("🫛", -260, -40, 560).Floating(), Pic(Tablet, 330, -110, 170).Floating())));
    }

    /// <summary>
    /// The eight cards of V4. Each name is also an answer in its problems and a key in what is
    /// shown on Teddy, so a new card needs both. The list is made once for the type, and the doctor
    /// and the cough get their pictures directly instead of through PictureOf.
    /// </summary>
    static readonly (string Name, Sprite Picture)[] aid =
        [
            ("thermometer", PictureOf("thermometer")), ("plaster", PictureOf("plaster")), ("X-ray", PictureOf("X-ray")), ("crutches", PictureOf("crutches")), ("pill", PictureOf("pill")), ("rest", PictureOf("rest")), ("doctor", Doctor),
            ("cough", "panda cough"),
        ];

    // Teddy sits on his bed all the time, and gets one thing after the other.
    public Node V4()
    {
        // A hidden page as large as the world, with no backdrop. Only the first page of the story
        // draws the room, the bed and Teddy, so these pages count on it staying visible, and their
        // things are placed around Teddy at (160, 20). If he moves there, the plaster, the blanket
        // and the rest must move too.
        static Node Comes(params IEnumerable<IPiece?> with) => Later(Group("page", 0, 0, World.Width, World.Height, with));
        // Mei keeps one spot and one size, so from page to page only her pose and her feeling
        // change.
        static Node Mei(Pose pose, Feeling feels = Feeling.None) => Friend("mei", -640, pose, 1.3f, -450).Feels(feels);
        (string Line, Node Page)[] day =
        [
            ("Teddy's hospital is open today!",
                View(new(Place.Classroom), 1.3f, 0, 40,
                    Panel("sign", 160, 430, 760, 130, Color.White, new Springy(), Text("TEDDY'S HOSPITAL", 76, 0, 0, 740, color: "#F2364D", weight: 800)),
                    Box(160, -330, 1060, 160, 50, "#8FC7FF", "#5FA5EE"), Box(-290, -200, 60, 460, 26, "#A9704A", "#8A5A3C"),
                    Pic("🧸", 160, 20, 660).Floating()).Bare()),
            ("A thermometer for his fever.", Comes(Mei(Pose.Point), Big(Degrees, 360, -80, 330).Comes(.4f), Pic("💦", -60, 290, 170))),
            ("A plaster for his ear.", Comes(Mei(Pose.PointUp), Big(Plaster, 330, 250, 230).Comes(.3f))),
            ("An X-ray: there is cotton wool in him!", Comes(Mei(Pose.TakeAPhoto), Big("X-ray of teddy", 160, 10, 740).Comes(.4f))),
            ("Crutches for his thin legs.", Comes(Mei(Pose.Cheer), Pic(Crutches, 500, -70, 620).Floating().Turned(-12), Pic(Crutches, -170, -70, 620).Floating().Turned(102))),
            ("A pill, but it's only a button.", Comes(Mei(Pose.Laugh), Pic("button", 640, 190, 420).Floating().Moves(160, 50, .6f, .7f).Grows(.4f, .6f, .7f))),
            ("Rest, Teddy! Close your eyes.", Comes(Mei(Pose.Hush), Duvet(160, -190, 760, 400, Color.Blue), Pic("💤", 560, 300, 250))),
            ("The doctor listens to his heart.", Comes(Friend(Doctor, -560, Pose.Listen, 1.1f, -440).FacingRight(), Big("❤️", 160, -90, 230))),
            ("He has a cough. It sounds like a squeak.", Comes(Pic("💨", 560, 40, 330), Friend("mouse", 780, Pose.Ears, 1.15f, -430), Mei(Pose.Shoulders, feels: Feeling.Worried))),
            ("Now you are the doctor!", Comes(Mei(Pose.Bow), Big("🩺", 660, 0, 560))),
        ];
        // Sixteen problems, two for each of the eight cards. The first eight use every card once,
        // and the same answer never comes twice in a row.
        var part = new C6_L18_V4
        {
            problems =
            [
                Ask("How hot is he?", "thermometer"), Ask("Hem, hem, squeak!", "cough"), Ask("Who has a white coat and cold hands?", "doctor"),
                Ask("Cover the little hole in his ear.", "plaster"),
                Ask("Turn off the lamp, and no visitors today.", "rest"), Ask("Look, a key is inside him!", "X-ray"),
                Ask("He wants to walk to the window.", "crutches"), Ask("Take it after lunch, with water.", "pill"),
                Ask("Shh! Bed and blanket.", "rest"), Ask("Two sticks under two arms.", "crutches"), Ask("She says, \"Say aah!\"", "doctor"),
                Ask("Red line, going up!", "thermometer"),
                Ask("Cotton wool and a key, black and white.", "X-ray"), Ask("It sticks, and it hurts a little when it comes off.", "plaster"),
                Ask("It isn't a sweet, but it's as small as one.", "pill"), Ask("Put your hand over your mouth!", "cough"),
            ],
        };
        // The ten lines go in the order of the pages. The eleventh has no page; it leads from the
        // story to the cards, which now show only words.
        Tell(part, [.. day.Select(d => d.Line), "The cards have only words now. Teddy can't read. Can you?"]);
        // The game's own room lies underneath, with the bed and Teddy further left than in the
        // story, at -60 instead of 160, and with the cards hidden. The story pages come last in a
        // group named "pages", in the order of their lines.
        var hospital = On(Place.Classroom,
            Scene(part, View(new(Place.Classroom), 1.3f, 0, 40).Bare(),
                Box(-60, -330, 900, 160, 50, "#8FC7FF", "#5FA5EE"), Box(-470, -200, 60, 460, 26, "#A9704A", "#8A5A3C"),
                Pic("🧸", -60, 30, 730).Floating(), Friend("mei", -780, Pose.Stand, 1.1f, -430),
                Later(PicturesThenWords.CellsOf(aid).With(new ThreeCells { Below = true })),
                Named("pages", Group("", 0, 0, World.Width, World.Height, day.Select(d => d.Page)))));
        // All of it is measured from a smaller Teddy.
        hospital.Add(UsedWhenFound.Of(
            ("thermometer", Pic(Degrees, -640, -30, 240)),
            ("cough", Pic("💨", -590, 60, 260)),
            ("doctor", AsOne(Medic(-1010, Pose.Listen, .74f, -405).FacingRight(), Pic("❤️", -735, -120, 170))),
            ("plaster", Pic(Plaster, -860, 140, 200)),
            ("rest", AsOne(Duvet(-745, -190, 430, 290, Color.Blue), Pic("💤", -620, 260, 200))),
            ("X-ray", Pic("X-ray of teddy", -745, -70, 440)),
            ("crutches", AsOne(Pic(Crutches, -900, -160, 420).Turned(45), Pic(Crutches, -590, -160, 420).Turned(45))),
            ("pill", Pic(Tablet, -745, 10, 130))).Sized(1.35f).At(946, 124));
        // The eight pictures just added are enlarged by 1.35 and moved by (946, 124) as one group,
        // which brings them onto the Teddy of the game. The X-ray at (-745, -70) shows it: -745 ×
        // 1.35 + 946 is about -60, and -70 × 1.35 + 124 is 29.5, where Teddy sits at (-60, 30). If
        // he is moved or resized, change these two numbers and not the eight places.
        return hospital;
    }

    /// <summary>
    /// Puts a stall with seven choices beside one patient at a time. Six of them are the answer to
    /// one question each; the pill is never asked for and is there only as a wrong choice.
    /// </summary>
    public Node V5()
    {
        // Joins a patient and a prop, since the picture before and the picture after are each a
        // single node.
        static Node Both(params IEnumerable<Node> of) => AsOne(of);
        // Makes a new box on each call. The doctor's choice needs two: one in front of him while
        // he waits, and one that stays when he has left the stall.
        static Node Counter() => Box(400, -250, 1240, 300, 30, "#FFF3D6", "#E9D3A8");
        // Whoever needs help is placed from here.
        const float here = 730;
        // Adds here to x, so a patient stands at -560 + 730 = 170 unless told otherwise. Props and
        // OnCrutches don't go through this method and must add here themselves; the bear on
        // crutches uses here - 560 to stand where he sat.
        static Node Who(string who, Pose pose, float size = 1.35f, Sprite? holds = null, float x = -560) => Friend(who, x + here, pose, size, -440, holds);
        // After the stall and Robot's opening line, each question has its text, the answer, the
        // patient before and the patient after. In Playing the first node is the choice at rest
        // and what follows is shown when it is used: the hammock begins to swing, the doctor
        // leaves his counter. The five things on the counter stand 225 apart, from -110 to 790,
        // each 225 wide, so they just touch. A used one flies to x -560, the number Who starts
        // from before here is added, and leaves after .7.
        return new C6_L18_V5().Of(Place.Playground,
            [
                View(new(Place.Playground), 1.5f, -300, 60).Bare(),
                .. Awning(400, 480, 1100, 9, "#E8505B"),
                Named("back", AsOne(
                [
                    Playing("rest", 700, 150, 480, 340, Pic("hammock", 700, 150, 520).Floating(), Pic("hammock", 700, 150, 520).Floating().Wobbles(7, .1f), Pic("💤", 720, 300, 170).Floating()),
                    Playing("doctor", 190, 130, 340, 440, AsOne(Friend(Doctor, 190, Pose.Stand, 1, -330), Counter()), Counter()),
                    .. new (string Name, Sprite Picture)[] { ("X-ray", XRay), ("crutches", Crutches), ("thermometer", Lies(Degrees)), ("plaster", Lies(Plaster)), ("pill", Lies(Tablet)) }.Select((thing, i) =>
                        Playing(thing.Name, thing.Picture, -110 + i * 225, -205, 225, it => it.Moves(-560, -90, .1f, .6f).Leaves(.7f))),
                ])),
            ],
            ("robot", "Robot learns first aid. Help him!", Who("robot", Pose.Hold, 1.3f, "first-aid-box")),
            ("Pip falls off her bike. There is a drop of blood on her knee.", "plaster",
                Both(Pic("🚲", here - 760, -60, 420).Floating(), Who("pip", Pose.SitOnTheGround).Feels(Feeling.Cries)),
                Both(Who("pip", Pose.Cheer), Pic(Plaster, here - 610, -350, 130).Floating())),
            ("Rabbit is pale and tired. She wants to race, but she must …", "rest",
                Who("rabbit", Pose.Shoulders).Feels(Feeling.Tired),
                Who("rabbit", Pose.SleepInBed, .9f)),
            ("Fox's arm has a new corner. What picture do we need?", "X-ray",
                Who("fox", Pose.Shoulders).Feels(Feeling.Surprised),
                Both(Who("fox", Pose.Wave), Pic("X-ray of arm", here - 265, 130, 420).Floating())),
            ("Panda's forehead is like a stove.", "thermometer",
                Both(Who("panda", Pose.Head).Feels(Feeling.Sick), Pic("🍳", here - 560, 400, 230).Floating()),
                Who("panda", Pose.Hold, 1.35f, Degrees)),
            ("Bear has one good leg today.", "crutches",
                Who("bear", Pose.SitOnTheGround).Dressed(otherShoe: Color.White).Feels(Feeling.Sad),
                OnCrutches("bear", here - 560, 1.15f)),
            ("Robot says, \"I don't know!\" Who does he call?", "doctor",
                Who("robot", Pose.Phone).Feels(Feeling.Worried),
                Both(Who("robot", Pose.Clap, 1.1f, x: -730), Who(Doctor, Pose.Wave, 1, x: -400))));
    }
}
