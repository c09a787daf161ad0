/*
 * Builds a quiz of ten questions that are answered by touching a thing in the picture itself. Each
 * row goes through the local function Touch, which makes a QuestionPage from the line, the answer,
 * the page and the reply, adds further choices and ends with the outcome under a sign with the
 * answer. The finished list is used twice, once for the panels of the part and once for
 * AskOnPages, so both see the questions in the same order. The farewell gathers the family in the
 * sofa's box.
 */
namespace Kestova.Camps;

// The last things for the new home stand where they are touched, and what comes of each fills the stage.
public sealed partial class C10_L22
{
    /// <summary>
    /// Touch and Car are static local functions below the return, which is allowed because a local
    /// function is known in the whole method. Both use only their arguments and the static helpers
    /// of the class, such as Written, EmptyRoom and SofaBox.
    /// </summary>
    public Node V9()
    {
        // The answer must be, letter for letter, the name of one Spot, Other or Car on its page:
        // "furniture" is found because Car passes its first argument on to Spot. Pages with only
        // three spots of their own add two more choices at the end, which makes five. In Car the
        // load comes before the lorry and is therefore drawn behind it. A lorry of 590 sized by
        // .78 is about 460 wide, just as wide as its Spot, and with centres 480 apart a gap of 20
        // is left between neighbours.
        QuestionPage[] asked =
        [
            Touch("We need a chair, a table and a sofa. Which lorry is the right one?", "furniture", "Furniture! Mind the door!",
                Page(Place.Street, Car("toys", -720, Pic("🧸", -60, 30, 200), Pic("⚽", 80, 10, 160)), Car("furniture", -240, Pic("table", 10, 60, 170), Pic(Sofa, -70, 20, 190), Pic("🪑", 100, 25, 170)),
                    Car("machines", 240, Pic("📺", -70, 20, 200), Pic("washing-machine", 90, 20, 190)), Car("plants", 720, Pic("🪴", -80, 40, 200), Pic("🌵", 70, 40, 190))),
                View(Place.Street, Mood.Day, 1.3f, Friend("dad", -560, Pose.Push, 1.05f, -400), Pic(Sofa, 130, -150, 820), Friend("mum", 130, Pose.Sit, .92f, -370).Feels(Feeling.Happy))),
            Touch("It has two arms and room for only one person. Where can Grandpa sit?", "armchair", "A newspaper, an armchair, and good night!",
                EmptyRoom(Mood.Evening, Green, Pic("scenery/window", -180, 260, 400), Friend("grandpa", -770, Pose.Hold, 1, holds: "📰"), Other("armchair", Armchair, -440, -120, 340), Other("sofa", Sofa, 0, -66, 560), Other("chair", "🪑", 430, -130, 320),
                    Other("cushion", Cushion, 640, -190, 200), Other("clock", "🕰️", 830, -180, 220)).Stays(),
                View(Place.LivingRoom, Mood.Evening, 1.4f, InArmchair("grandpa", 0, Pose.Sit, .98f), Pic("📰", 0, 140, 360).Bobs(0, 14, .1f), Pic("💤", 330, 290, 220), Friend("mouse", 560, Pose.Read, .95f, -400))),
            Touch("Stop, Jun! Only throw soft things!", "cushion", "Puff! A cushion is soft.",
                EmptyRoom(Sky, Friend("jun", -660, Pose.Throw, 1.15f), Other("clock", "🕰️", -210, -160, 460), Other("cushion", Cushion, 270, -160, 460), Other("plant", "🪴", 680, -160, 440)),
                View(Place.Bedroom, Mood.Day, 1.3f, Friend("jun", -560, Pose.Laugh, 1.15f, -400), Friend("mei", 240, Pose.Fall, 1.2f, -400).Feels(Feeling.Laughs), Pic(Cushion, -300, 100, 400).Moves(200, 160, 0, .4f), Pic("🪶", -80, 300, 170), Pic("🪶", 640, 330, 170)), "🏺", "🪑"),
            Touch("The sun is in Mum's eyes. What should she close?", "curtains", "The curtains! And the cat says good night.",
                EmptyRoom(Rose, Friend("mum", -820, Pose.Ask, .8f).Feels(Feeling.Effort),
                    Spot("curtains", -200, 60, 560, 640, AtWindow(-200, 60, 460, 600, 300, "#8CCBFA", "#E3F6FF", Pic("☀️", 0, 150, 190))), Other("door", "🚪", 290, -50, 680), Other("box", "open-box", 700, -170, 440)),
                View(Place.Kitchen, Mood.Night, 1.2f, AtWindow(-40, 20, 760, 690, 30, "#FFE27A", "#FFF6D0"), Friend("mum", -640, Pose.Cheer, 1.1f, -400), Friend("🐈", 560, Pose.Sleep, 1.3f, -400)), "🪑", "🪴"),
            Touch("Mum wants a painting. Which one is it?", "painting", "The ship in this painting never arrives.",
                Page(Place.Market, Friend("mum", -790, Pose.Think, .85f), Other("mirror", "🪞", -310, -110, 560), Other("window", "🪟", 190, -130, 500), Other("painting", Painting, 700, -150, 500)).Bare(),
                View(Place.LivingRoom, Mood.Evening, 1.3f, Pic(Painting, 130, 20, 760), Friend("mouse", -600, Pose.Wave, 1.4f, -400), Pic("🧳", -360, -310, 220)), "🕰️", "🪴"),
            Touch("Panda is tired. Which seat is comfortable?", "comfortable", "So comfortable that he missed lunch!",
                Page(Place.Garden, Friend("panda", -680, Pose.Think, 1.1f), Other("hard", "🪨", -230, -170, 460), Other("comfortable", Armchair, 270, -90, 580), Other("broken", "broken-chair", 740, -170, 430)),
                View(Place.Garden, Mood.Evening, 1.2f, Pic(Comfortable, -60, -70, 820), Friend("mouse", 560, Pose.Eat, 1.4f, -400, "🥪"), Pic("💤", 260, 270, 200)), "🪑", "scenery/bench"),
            Touch("Bear is angry, and Fox is hungry. Who is satisfied?", "satisfied", "The cat! A box is all she wants.",
                Page(Place.Street, Mood.Evening,
                    Spot("angry", -620, -60, 420, 640, Friend("bear", -620, Pose.Shoulders, 1.1f).Feels(Feeling.Angry)), Spot("satisfied", -40, -120, 560, 560, Pic(Satisfied, -40, -90, 680)), Spot("hungry", 530, -60, 400, 640, Friend("fox", 530, Pose.Beg, 1.1f).Feels(Feeling.Hungry))),
                View(Place.Street, Mood.Night, 1.2f, Glowing("🌕", -600, 240, 260), Pic(Satisfied, 0, -60, 880), Pic("❤️", 420, 130, 230).Comes(.4f)), Doing("pip", Pose.Cry), Doing("mouse", Pose.Cry)),
            Touch("Boing! Which seat is broken?", "broken", "Ouch! Yes, that one is broken.",
                EmptyRoom(Peach, Pic("scenery/window", -620, 270, 400), Pic("scenery/window", 130, 270, 400), Spot("dirty", -660, -66, 560, 420, AsOne(Pic(Sofa, -660, -66, 560), Pic("🍕", -740, -40, 130), Pic("🧦", -580, -50, 120))), Spot("wet", -260, -130, 320, 340, AsOne(Pic("🪑", -260, -130, 320), Pic("💦", -260, 90, 170))), Other("broken", OldSofa, 110, -66, 560),
                    Spot("upside down", 530, -120, 340, 340, Pic(Armchair, 530, -120, 340).Turned(180)), Other("stool", "scenery/stool", 810, -200, 220)).Stays(),
                View(Place.Room, Mood.Day, 1.4f, Boing(-330), Pic("💥", 60, 160, 260))),
            Touch("Owl wants her umbrella. What's her reason?", "reason", "Because it's raining! That's a good reason.",
                Page(Place.Meadow, Friend("owl", -660, Pose.Think, 1.2f), Other("sun", "☀️", -310, 190, 240), Other("moon", "🌙", -40, 190, 240), Other("star", "⭐", 230, 190, 240),
                    Other("reason", "🌧️", 500, 190, 235), Other("rainbow", "🌈", 780, 190, 240)).Stays(),
                View(Place.Meadow, Mood.Rain, 1.3f, Friend("owl", 0, Pose.Shelter, 1.15f, -410), Friend("🐸", -600, Pose.Jump, .8f, -400), Friend("🐸", 560, Pose.Cheer, .8f, -400))),
            Touch("We're going to buy a lamp that works. Which one?", "lamp", "We bought this lamp. Welcome home!",
                Page(Place.Shop, Mood.Night, Other("dark lamp", DarkLamp, -560, -50, 680), Spot("lamp", 60, -60, 600, 620, AsOne(Glow(60, 60, 1100), Pic("lamp", 60, -60, 640))), Other("clock", "🕰️", 650, -150, 480)),
                View(Place.LivingRoom, Mood.Night, 1.1f, Glow(-600, 60, 1300), Pic("lamp", -660, -120, 560), Pic(Sofa, 60, -20, 980), Friend("mum", -100, Pose.Sit, .8f, -330), Friend("dad", 220, Pose.Sit, .8f, -330).Feels(Feeling.Asleep)), "🔦", "🕯️"),
        ];
        // Reads the pages from the finished records, after Touch has added the choices and the
        // outcome, so panels[i] belongs to asked[i]. A page that is added, removed or moved in
        // asked moves here too and needs no second change.
        var part = new C10_L22_V9 { panels = [.. asked.Select(a => a.Page)] };
        // The same part goes to By, together with the function that builds the pages, and again to
        // WithCounter. Both have to get this one object, because its limit for mistakes is set on
        // it in the next step and a second instance wouldn't have it.
        var quiz = WithCounter(By(part, () => AskOnPages(Place.Room, "mum", asked)), part, Grows.House);
        // Only the third mistake leads on.
        part.wrongMaxCount = 2;
        // Inside SofaBox the friends are drawn after the back edge and before the front, whose
        // upper edge is at -115. Those standing at -270 or -290 are therefore hidden up to that
        // edge, while the cat at -110 is seen whole, as if she sat on it. She comes last in the
        // list so that nobody in the box covers her. Bare is given the sofa of the room because
        // the blue one is placed here as a picture of its own, off to the right.
        return quiz.Farewell(([("dad laughs", "So much new furniture, and everybody is in the box!")],
                View(Place.LivingRoom, Mood.Night, 1.2f, Glow(0, 130, 1500), Pic(Sofa, 720, 10, 560), Friend("dad", -740, Pose.Laugh, 1, -400),
                    SofaBox(60, Friend("bear", -330, Pose.Cheer, .9f, -270).Meant(), Friend("mum", 340, Pose.Laugh, .85f, -290).Meant(), Friend("mei", -150, Pose.Laugh, .82f, -290).Meant(), Friend("jun", 150, Pose.Laugh, .82f, -290).Meant(),
                        Friend("🐈", 0, Pose.Cheer, .7f, -110).Meant())).Bare(Furnishing.Sofa)));

        // Who has three tries has five things to choose from.
        static QuestionPage Touch(string line, string answer, string reply, Node page, Node then, params IReadOnlyList<Sprite> others) =>
            new QuestionPage(line, answer, page, reply).Or(others).Then(AsOne(then, Written(answer)));

        // What it brings looks out above its sides.
        static Node Car(string brings, float x, params Node[] load) => Spot(brings, x, -130, 460, 440, AsOne(AsOne(load).Sized(1.35f).At(130, 60), Pic("🛻", 0, 0, 590)).At(x, -160).Sized(.78f));
    }
}
