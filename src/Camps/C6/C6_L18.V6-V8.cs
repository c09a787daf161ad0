/*
 * Builds the scenes of three parts of the lesson at the doctor's. V6 has six badly written
 * prescriptions, V7 six searches in a cupboard, and V8 ten patients with a story around them. Each
 * method writes its content as tables, hands them to a part class of its own and returns a Node,
 * so nothing is kept here between calls. The tables are joined by position or by word: a word must
 * be spelled the same wherever an entry repeats it, and lists about the same questions need the
 * same order and length.
 */
using static Kestova.Camps.CloseUps;
using static Kestova.Camps.FirstAid;
using static Kestova.Lessons.HappensWithWords;

namespace Kestova.Camps;

// Ten patients in ten rooms, and a shelf for whoever needs something.
public sealed partial class C6_L18
{
    /// <summary>
    /// The triples belong to the entries of Prescriptions by position, and each begins with the
    /// word of its own entry: the third entry is "X-ray", so the third triple is X-ray,
    /// thermometer, plaster. Whoever adds, removes or moves a prescription must do the same here,
    /// or a word is offered with somebody else's choices.
    /// </summary>
    public Node V6() => Prescriptions()
        .Among(("thermometer", "plaster", "pill"), ("plaster", "pill", "thermometer"), ("X-ray", "thermometer", "plaster"), ("crutches", "skates", "skis"), ("pill", "plaster", "X-ray"), ("rest", "jump", "run"))
        .WithHints();

    /// <summary>
    /// An entry holds its word, a close view, a sentence and a page. The word stands in square
    /// brackets in the sentence, spelled just like the first field, capital letters and hyphen
    /// included ("X-ray"), so change both together. The six entries keep the order of Words in the
    /// lesson.
    /// </summary>
    static Node Prescriptions() => new C6_L18_V6().Of(
        ("Listen, and look at me!", View(Place.Hospital, 1.7f, 200, 40, Friend("owl", 0, Pose.Hold, 1.7f, -560, "🩺"))),
        "My writing is so bad! Which word is it?",
        ("thermometer",
            View(Place.Snow, 1.5f, 0, 40, Pic("⛄", -460, -60, 760).Floating(), Big(Degrees, 60, 0, 640)),
            "The [thermometer] is cold!",
            Page(Place.Hospital,
                Until(Friend("panda", -160, Pose.Hold, 1.35f, -420, Degrees), Friend("panda", -160, Pose.Jump, 1.3f, -330).Feels(Feeling.Surprised).Meant(),
                    Pic(Degrees, 330, 60, 430), Pic("❄️", -620, 200, 330), Pic("❄️", 330, 360, 230)))),
        ("plaster",
            View(Place.Meadow, 1.8f, 0, 40, Pic("🐌", -60, -60, 900).Floating(), Big(Plaster, 60, 60, 360)),
            "Mouse has a [plaster] on her knee.",
            Page(Place.Hospital, Until(Friend("mouse", -100, Pose.SitOnTheGround, 1.8f, -420).Feels(Feeling.Cries), Friend("mouse", -100, Pose.Cheer, 1.8f, -420), Pic(Plaster, -148, -300, 130)))),
        ("X-ray",
            View(Place.Hospital, 1.9f, -200, 40, Big(XRay, -160, 10, 880)),
            "The [X-ray] shows a bone in Dog!",
            Page(Place.Hospital, Pic("X-ray of dog", -200, 20, 700), Until(Friend("🐶", 430, Pose.Stand, 1.2f), Friend("🐶", 430, Pose.Shrug, 1.2f).Feels(Feeling.Shy), Pic("🦴", 430, 330, 260)))),
        ("crutches",
            View(Place.Garden, Mood.Day, 1.4f, OnCrutches("grandpa", -300, 1.2f)),
            "Jun is walking on [crutches].",
            Page(Place.Garden, OnCrutches("jun", -60, 1.25f), Then(Friend("snail", -760, size: .9f).FacingRight().Moves(430, -430, .1f, 2)))),
        ("pill",
            View(Place.Kitchen, 1.6f, 200, 40, NearTable(-150, "#C9B4F2"), Pic("🥛", -420, 90, 560), Big(Tablet, 130, -90, 330)),
            "Take one [pill] after breakfast.",
            Page(Place.Kitchen,
                Table(0, Ground, 1400, 230, "#FFF3D6"),
                Pic("boiled-egg", -420, 40, 320),
                Pic("toast", -60, 20, 300),
                Until(AsOne(Pic(Tablet, 230, -20, 240), Pic("🥛", 470, 40, 300)), AsOne(Pic(Tablet, 190, -70, 130), Friend("grandma", 480, Pose.Drink, 1.25f, -430, "🥛"))))),
        ("rest",
            View(Place.Bedroom, Mood.Night, 1.5f, 0, 40, Friend("bear", -230, Pose.SleepInBed, 1.4f, -440)).Bare(Furnishing.Bed),
            "Your foot must [rest].",
            Page(Place.Bedroom, Until(InPlaster(Feeling.Surprised).At(100, 30), InPlaster(Feeling.Asleep).At(100, 30), Pic("🧸", -560, -230, 330), Pic("💤", 330, 300, 230)))));

    // Everything has its place in it.
    static Node Cupboard(Color color) => AsOne(Box(330, 10, 1190, 830, 40, color, color.Darker(.2f)), AsOne(new[] { 205f, -185 }.Select(y => Box(330, y, 1110, 350, 20, color.Lighter(.65f), color.Lighter(.8f)))));

    // Each question has a place of its own.
    public Node V7()
    {
        (string Line, Node Who, (string Name, Sprite Picture)[] Right, (string Name, Sprite Picture)[] Wrong)[] shelves =
        [
            ("Find everything that the doctor needs.", Friend(Doctor, -710, Pose.Shoulders),
                [("thermometer", PictureOf("thermometer")), ("stethoscope", "🩺"), ("X-ray", PictureOf("X-ray"))], [("hammer", "🔨"), ("screwdriver", "🪛"), ("fire helmet", "fire-helmet")]),
            ("Rabbit must stay in bed. What does she need there?", Friend("rabbit", -730, Pose.Shrug, 1.1f),
                [("pillow", "pillow"), ("blanket", "blanket"), ("book", "📖")], [("skates", "⛸️"), ("kite", "🪁"), ("helmet", "bike-helmet")]),
            ("My foot hurts! What will help?", Friend("grandpa", -720, Pose.SitOnTheGround).Feels(Feeling.Cries),
                [("crutches", PictureOf("crutches")), ("plaster", PictureOf("plaster"))], [("thermometer", PictureOf("thermometer")), ("honey", "🍯"), ("toothbrush", "🪥")]),
            ("I have a cough. What can I take or drink?", Friend("panda", -720, Pose.Sneeze).Feels(Feeling.Sick),
                [("tea", "tea"), ("honey", "🍯"), ("medicine", Medicine)], [("plaster", PictureOf("plaster")), ("thermometer", PictureOf("thermometer")), ("crutches", PictureOf("crutches"))]),
            ("What must we put back? What doesn't belong in a hospital?", Friend("robot", -710, Pose.Think),
                [("frog", "🐸"), ("pan", "frying-pan"), ("football", "⚽")], [("pill", PictureOf("pill")), ("thermometer", PictureOf("thermometer")), ("plaster", PictureOf("plaster"))]),
            ("Grandpa's foot must rest. What can his friends bring him?", Friend("fox", -710, Pose.Wave),
                [("flowers", "💐"), ("cake", "🎂"), ("balloon", "🎈")], [("skates", "⛸️"), ("skateboard", "🛹"), ("scooter", "🛴")]),
        ];
        // One picture for each question, taken by the same index as its shelf: then[2] has Grandpa
        // on crutches because shelves[2] asks what helps his foot. It is the same with colors,
        // bags and where. A seventh shelf without a seventh entry in all four lists ends in an
        // IndexOutOfRangeException while the scene is built.
        Node[] then =
        [
            View(Place.Hospital, Mood.Day, 1.5f, Medic(-560, Pose.Listen, 1.15f, -430).FacingRight(), Pic("🦛", 260, -80, 900).Floating(), Pic(Degrees, 0, -130, 330)),
            View(Place.Bedroom, 1.5f, 0, 40, Friend("rabbit", -100, Pose.SleepInBed, 1.45f, -440).Feels(Feeling.Happy), Pic("📖", -330, 160, 430).Wobbles(5, .3f)).Bare(Furnishing.Bed),
            View(Place.LivingRoom, 1.5f, 200, 40, OnCrutches("grandpa", -400, 1.25f).Moves(160, 0, .1f, 2), Friend("🐈", 600, Pose.Jump, 1.2f, -430).Feels(Feeling.Surprised)),
            View(Place.Kitchen, 1.6f, -200, 40, Friend("panda", -330, Pose.Sing, 1.5f, -450), Pic("tea", 380, -200, 560).Floating(), Pic("🎶", 400, 280, 260).Comes(.3f)),
            View(Place.Playground, 1.5f, 0, 40, Friend("robot", -360, Pose.Hold, 1.25f, -430, "frying-pan", "🐸").Feels(Feeling.Laughs), Pic("⚽", 380, 330, 360).Floating().Moves(430, -240, .2f, .7f).Turns(360, .2f, .7f)),
            View(Place.LivingRoom, 1.6f, 200, 40, InPlaster(Feeling.Laughs, Flowers(.3f)).At(160, 20).Sized(1.1f), Pic("🎂", -620, -160, 560).Floating(), Pic("🎈", 760, 230, 360).Bobs(0, 40, .3f)),
        ];
        // The group, its picture and the copy that moves away share this size, so the copy starts
        // exactly over the thing it belongs to.
        const float size = 320;
        // One for each cupboard. Cupboard makes its edge darker and its two boards lighter from
        // this single colour.
        Color[] colors = ["#6FC9B8", "#B795EA", "#F0A070", "#F5C04A", "#7DB8F5", "#F58FB8"];
        // The right things come first in the joined list, so they are laid out in this order to
        // hide that. On the first shelf it gives stethoscope, screwdriver, thermometer, fire
        // helmet, X-ray, hammer. The third shelf has only five things, so index 5 is filtered out
        // and 1, 4, 0, 2, 3 remain. A seventh thing would silently be missing, since no 6 is in
        // the list.
        int[] mixed = [1, 4, 0, 5, 2, 3];
        // What is right jumps in there.
        Sprite[] bags = ["first-aid-box", "🧺", "🧰", "🧺", "open-box", "🛍️"];
        // Where the person who asks is, by question: Rabbit, who must stay in bed, gets the
        // bedroom, and the cough that needs tea the kitchen.
        Place[] where = [Place.Hospital, Place.Bedroom, Place.LivingRoom, Place.Kitchen, Place.Room, Place.Party];
        // It has to exist before the pages are made, because building them also fills its
        // itemObjs.
        var part = new C6_L18_V7 { rightAudio = "fx:right" };
        // The answer is the names of all the right things with commas between them and no spaces,
        // as in "crutches,plaster", so a name must not contain a comma itself. Only a line that
        // begins with "My " is spoken by Grandpa, here the third. The others pass null for the
        // speaker, and a new line with that beginning would get his voice too, whoever stands
        // there.
        part.problems = [.. shelves.Select(s => new Question
        {
            _questionText = s.Line,
            _questionAudio = Spoken(s.Line, s.Line.StartsWith("My ", StringComparison.Ordinal) ? "grandpa" : null),
            _answer = string.Join(',', s.Right.Select(r => r.Name)),
        })];
        // The spread runs through the shelves at once and just once. That matters, because each
        // step also adds its things to part.itemObjs: a query left lazy and run twice would add
        // them twice.
        part.pictures = [.. shelves.Select((shelf, q) =>
        {
            (string Name, Sprite Picture)[] all = [.. shelf.Right, .. shelf.Wrong];
            // Each group carries the name that the answer uses. Its "right" copy aims at a point
            // on the page, and as it lies inside the group, the group's own place is subtracted.
            // The second right thing in a slot at X 330 gets -490 + 75 - 330 = -745, which is -415
            // on the page, just above the middle of the bag. The first and third land 75 to either
            // side, so they don't cover each other. A wrong thing isn't found, counts as -1 and
            // would aim at -565.
            Node[] things = [.. mixed.Where(i => i < all.Length).Select(i => all[i]).Zip(InRows(all.Length, 3, 375, 390, 330, -18)).Select(t =>
                Group(t.First.Name, t.Second.X, t.Second.Y, size, size, new Shape { Color = Color.Clear }, Named("img", Pic(t.First.Picture, 0, 0, size)),
                    Later("right", Pic(t.First.Picture, 0, 0, size).Moves(-490 + Array.FindIndex(shelf.Right, r => r.Name == t.First.Name) * 75 - t.Second.X, -150 - t.Second.Y, 0, .5f).Grows(.5f, 0, .5f)), WrongSign(160)))];
            // Added page by page in the mixed order, 6 + 6 + 5 + 6 + 6 + 6 = 35 things in the end.
            // Things of different pages can share a name, such as "thermometer", so a name alone
            // doesn't tell which one is meant.
            part.itemObjs = [.. part.itemObjs, .. things];
            // The view is shifted by -200 for even questions and by 200 for odd ones, so two
            // questions in a row don't look alike.
            var page = Group("shelf", 0, 0, 0, 0,
            [
                View(new(where[q]), 1.5f, q % 2 * 400 - 200, 60).Bare(),
                Cupboard(colors[q]),
                shelf.Who,
                Pic(bags[q], -415, -290, 300),
                .. things,
                Later("then", then[q]),
            ]);
            // The first question is there from the start. The other pages wait in Later, or all
            // six would lie on top of each other at the same spot.
            return q == 0 ? page : Later(page);
        })];
        // The scene gets the very nodes that the part holds in pictures, not a second set, so what
        // the part does to a page is seen. That is why pictures must be filled before this call.
        return Scene(part, part.pictures);
    }

    /// <summary>
    /// The patients are made before the tables because some are needed twice: grandma, jun, dad and
    /// mum stand in the view of their room and are named again in Gone when they are better. It
    /// must be the same node both times. A new Friend in Gone would leave the ill one standing
    /// beside the healthy one.
    /// </summary>
    public Node V8()
    {
        // The animals share X -200, and only height and size differ. What helps them is placed by
        // hand to fit: the X-ray of the penguin also lies at -200, and the white bandage at -196
        // is on the flamingo's leg. Moving a patient means moving these pictures too.
        static Node Patient(Sprite who, float y = -60, float size = 760) => Pic(who, -200, y, size).Floating();
        Node hippo = Patient("🦛"), giraffe = Patient("🦒", 0, 1050), flamingo = Patient("🦩", -20, 900), penguin = Patient("🐧"), sloth = Patient("🦥", 0, 660),
            grandma = Friend("grandma", -260, Pose.Head, 1.3f, -450).Feels(Feeling.Sad), jun = Jun(-260, Pose.Sneeze, 1.4f, -450),
            dad = Friend("dad", -430, Pose.Shoulders, 1.05f, -430).Feels(Feeling.Cries), mum = Friend("mum", -260, Pose.Shoulders, 1.1f, -450).Feels(Feeling.Spicy),
            jumper = Grandpa(-260, Pose.Jump, 1, -300);
        // Each patient has the word, its picture, the question with the word again and a clue, the
        // room, and what is added once help is there. Thermometer, plaster and rest are asked for
        // twice, so a word doesn't identify a patient. The order serves the story: the first five
        // are the animals that Mei shows in the second list, where she speaks of five patients,
        // and the last five are the family who need help in the third. Grandpa needs no Gone at
        // the end, as a whole bedroom is laid over his garden.
        return new C6_L18_V8().Of(Place.Hospital,
            [
                ("thermometer", Degrees, Ask("Hippo feels hot. How hot is he?", "thermometer", "It has a red line."),
                    View(Place.Bathroom, 1.4f, 0, 40, hippo).Bare(),
                    [Pic(Degrees, -420, -130, 330), Text("40", 240, 230, 300, 300, color: Color.Red, weight: 800)]),
                ("plaster", Plaster, Ask("Giraffe has a scratch on her long neck.", "plaster", "It sticks to the skin."),
                    View(Place.Garden, 1.4f, 200, giraffe, AsOne(new[] { -26, 0, 26 }.Select(y => Stroke($"M -50 {y + 12} L 50 {y - 12}", 10, "#E5343F"))).At(-262, -20)),
                    [Pic(Plaster, -340, 120, 220), Pic(Plaster, -310, -20, 220).Comes(.4f), Pic(Plaster, -420, 330, 180).Comes(.7f)]),
                ("crutches", Crutches, Ask("Flamingo's leg hurts. How can she walk?", "crutches", "They go under her wings."),
                    View(Place.River, 1.4f, 0, 40, flamingo),
                    [Pic(Crutches, -330, -270, 300).Turned(45), Pic(Crutches, -70, -270, 300).Turned(45), Box(-196, -290, 50, 120, 18, Color.White, "#DCE3F0")]),
                ("X-ray", XRay, Ask("Is there a fish in Penguin? We must look inside!", "X-ray", "It's a picture in black and white."), View(Place.Snow, 1.4f, -200, 40, penguin), [Pic("X-ray of penguin", -200, -40, 820).Wobbles(4, .3f)]),
                ("rest", PictureOf("rest"), Ask("Sloth is tired. He's saying it slowly.", "rest", "He needs his bed."), View(Place.Jungle, 1.4f, 200, 40, sloth),
                    [Pic("nightcap", -290, 250, 260), Pic("💤", 180, 330, 300)]),
                ("pill", Tablet, Ask("Click, clack! Grandma's head hurts. What can she take with water?", "pill", "It's as small as a pea."),
                    View(Place.LivingRoom, 1.5f, 0, 40, grandma, OnCrutches("grandpa", 330, .8f)), [Gone(grandma), Friend("grandma", -260, Pose.Drink, 1.3f, -450, "🥛")]),
                ("doctor", Doctor, Ask("Jun is coughing and coughing. Who must see him?", "doctor", "She wears a white coat."),
                    View(Place.Bedroom, 1.5f, 200, 40, jun).Bare(),
                    [Gone(jun), Jun(-430, Pose.Mouth, 1.2f), Medic(130, Pose.Listen, 1.05f)]),
                ("plaster", Plaster, Ask("Dad wants to cut an onion, but he has cut his thumb.", "plaster", "Put it round his thumb."),
                    View(Place.Kitchen, 1.5f, -200, 40, dad, Table(200, -440, 660, 280, "#FFE9B8"), Pic("🧅", 200, 0, 420)),
                    [Gone(dad), Friend("dad", -430, Pose.PointUp, 1.05f, -430).Feels(Feeling.Laughs), Pic(Plaster, -227, 225, 96)]),
                ("thermometer", Degrees, Ask("Mum's cheeks are red. What shows how hot she is?", "thermometer", "It has numbers on it."), View(Place.Room, 1.6f, 0, 40, mum),
                    [Gone(mum), Friend("mum", -260, Pose.Hold, 1.1f, -450, Degrees).Feels(Feeling.Happy), Pic("🌶️", 330, -60, 460).Comes(.4f)]),
                ("rest", PictureOf("rest"), Ask("Grandpa wants to jump again. No! He must …", "rest", "His foot needs a pillow."), View(Place.Garden, Mood.Day, 1.3f, Fence(-260, 3), jumper),
                    [Landscape(Place.Bedroom, 1.3f, 0, 40), Grandpa(-200, Pose.SleepInBed, 1.15f, -440)]),
            ],
            [
                ("I'm a doctor today, and I have five patients.",
                    View(Place.Hospital, Mood.Day, 1.3f, Friend("mei", -700, Pose.Hold, 1.15f, -430, "🩺"), Pic("🦛", -330, -210, 430).Floating(), Pic("🦒", 20, -30, 800).Floating(),
                        Pic("🦩", 330, -130, 580), Pic("🐧", 590, -220, 400), Pic("🦥", 830, -230, 360))),
                ("They're all talking at once!", View(Place.Hospital, 2.2f, 300, 40, Friend("mei", 0, Pose.Ears, 1.7f, -620).Feels(Feeling.Scared), Pic("hippo laughs", -680, -60, 640), Pic("giraffe laughs", 700, -200, 1100))),
                ("Give them what they need.", View(Place.Hospital, 1.6f, -200, Friend("mei", -520, Pose.Point, 1.4f, -440).FacingRight(), Pic(Crutches, 560, 110, 560), Pic(XRay, 330, 190, 400), Pic(Degrees, 60, 150, 400), Pic(Plaster, 180, 20, 260),
                    // They look out of her bag.
                    AsOne(Box(310, -30, 330, 170, 70, Color.Clear).Edged(34, "#A3303F"), Box(310, -235, 860, 380, 60, "#E8505B", "#B93443").Shaded(14), Box(310, -235, 190, 190, 95, Color.White), Box(310, -235, 130, 40, 8, "#E8505B"), Box(310, -235, 40, 130, 8, "#E8505B")))),
            ],
            [
                ("Grandpa is at home again.", View(Place.Garden, Mood.Day, 1.3f, Near("cottage", 430, -20, 900), Grandpa(-330, Pose.Cheer, 1.1f))),
                ("His foot is better, and the flowers are still on it.", View(Place.LivingRoom, 1.6f, 200, 40, InPlaster(Feeling.Happy, Flowers(0)).At(220, 20).Sized(1.15f), Pic("🦋", -700, 280, 230).Moves(-250, 130, .3f, 2))),
                ("But now everybody else needs help!",
                    View(Place.LivingRoom, 1.3f, 0, 40, Friend("grandma", -700, Pose.Head, 1, -430).Feels(Feeling.Sick), Jun(-360, Pose.Sneeze, 1),
                        Friend("dad", 20, Pose.Shoulders, .85f, -430).Feels(Feeling.Cries), Friend("mum", 400, Pose.Nose, .85f, -430).Feels(Feeling.Sick),
                        Grandpa(760, Pose.Jump, .8f))),
            ],
            // In his dream nobody can stop him.
            View(Place.Bedroom, Mood.Night, 1.4f, 0, 40, Grandpa(-200, Pose.SleepInBed, 1.15f, -440), Pic("💭", 460, 220, 780),
                Pic("🌙", 560, 190, 230), Grandpa(380, Pose.Jump, .4f, 130).Floating().Meant()).Bare(Furnishing.Bed))
            .Ends("grandpa", "I'm resting. I'm only jumping in my dream!");
    }
}
