/*
 * Builds a quiz of ten pages, on which a person, a picture, a balloon or a bed is picked, and then
 * a closing scene. A thing to pick is a spot with a waiting picture and, where something comes of
 * it, further pictures for when it is found; Guest, Other and Balloon differ in how they fill
 * these two. V8 first makes the props that are swapped away, then hands the pages to AskOnPages
 * and the result to Closing. The answer of a page is the same text as the name of one spot on it,
 * and the two must be changed together.
 */
namespace Kestova.Camps;

// Everybody in the family is asked for where something happens to them.
public sealed partial class C4_L08
{
    /// <summary>Somebody to choose, as high as the others.</summary>
    static Node Guest(string name, float x, Node waits, params IEnumerable<IPiece?> found) => Spot(name, x, -90, 330, 620, waits, found);

    /// <summary>
    /// A choice from which nothing special comes: its found picture is a copy of the waiting one,
    /// so it looks the same before and after. It has to be a copy, because the two pictures are
    /// separate nodes in the spot.
    /// </summary>
    static Node Other(string name, float x, Node waits) => Guest(name, x, waits, waits.Copy());

    /// <summary>
    /// The ages worn here are the ones told in the other scenes: Jun 8, Mum 43, Dad 45, Grandma 69,
    /// Grandpa 71, Great-grandma 94. Change one and the sentences, numbers and pictures there must
    /// follow. The choices added with Or are built at x 0, while those inside a View or Page have a
    /// place of their own.
    /// </summary>
    public Node V8()
    {
        // These helpers fix size and Feet for each person, so that a page only says where somebody
        // stands and all of them share one floor.
        static Node Dad(float x) => Friend("dad", x, Pose.Stand, 1.15f, Feet);
        static Node Grandpa(float x) => Friend("grandpa", x, Pose.Stand, 1.15f, Feet);
        // Takes no x, for she stands at 210 in both her looks, and the dancing one comes exactly
        // where the waiting one was.
        static Node Grandma(Pose pose = Pose.Stand) => Friend("grandma", 210, pose, 1.15f, Feet);
        static Node Jun(float x) => Friend("jun", x, Pose.Stand, 1.05f, Feet);
        static Node Oldest(float x) => Grandfather(x, Pose.Stand, 1.1f, Feet);
        static Node Eldest(float x, Pose pose = Pose.Stand, Sprite? holds = null) => Granny(x, pose, 1.15f, Feet, holds);
        // The sleeper is built at x 0 and only the bed gets the x. The sleepers are made at .72,
        // the same scale as the bed, so change both together.
        static Node InBed(float x, Color blanket, Node who) => Bed(x, -420, .72f, blanket, who);
        static Node Asleep(Node who) => who.Feels(Feeling.Asleep);

        // These three are made beforehand because each is used twice: it stands on its page, and
        // an Instead in the found pictures names it. Both must be the very same node; calling Cake
        // or Friend again there would name one that is not on the page.
        Node candles = Cake(-400, size: 520), boxed = AsOne(Table(-480, Ground, 420, 170, "#FFE3A0"), Pic("🎁", -480, 10, 330)), cold = Friend("grandma", -480, Pose.Stand, 1.15f, Feet).Trembles(.3f);
        // Found pictures repeat the place of what they stand in for. The first page shows a cake
        // at -400, size 520, and its found cake has the same two numbers, but goes out at .5,
        // while the puff of air comes at .1 and leaves at 1.2. In the seventh question nobody
        // wears a number, as it asks who is whose mum and not how old they are.
        var quiz = AskOnPages(Place.Party, granny,
            new QuestionPage("Ninety-four candles! Whose cake is it?", "Great-grandma", Page(Place.Party,
                Guest("Great-grandma", 360, Eldest(360).Wearing(94),
                    new Instead { of = candles }, Cake(-400, .5f, 520), Eldest(360, Pose.Hold, "🎺"), Pic("💨", 20, 130, 260).Mirrored().Comes(.1f).Leaves(1.2f)),
                Other("Jun", 780, Jun(780).Wearing(8)),
                candles)).Or([Other("Dad", 0, Dad(0).Wearing(45)), Other("Grandpa", 0, Grandpa(0).Wearing(71))]),
            new("Look, a baby! Now he is seventy-one.", "Grandpa", View(new(Place.LivingRoom) { Without = Furnishing.All }, 1.2f, 100, 40,
                // He had it even then.
                Box(-390, 180, 390, 390, 20, "#C98A55", "#8F5A36"), Box(-390, 180, 334, 334, 10, "#DDF1FF"),
                Friend("👶🏻", -390, Pose.SitOnTheGround, .9f, 30).OnFace(Pic("white moustache", 0, 0, 0), .19f, .42f).Floating().Meant(),
                Other("Dad", 10, Dad(10).Wearing(45)),
                Guest("Grandpa", 410, Grandpa(410).Wearing(71), Friend("grandpa", 410, Pose.SitOnTheGround, 1.15f, Feet, "🍼").Feels(Feeling.Yummy), Pic("🧸", 170, -330, 170)),
                Other("Jun", 770, Jun(770).Wearing(8)))),
            new QuestionPage("He is young. His cake has only eight candles.", "Jun", View(Place.Garden, 1.2f, -100, 40,
                Other("Great-grandpa", 210, Oldest(210).Wearing(96)),
                Guest("Jun", 680, Friend("jun", 680, Pose.Stand, 1.2f, Feet).Wearing(8),
                    new Instead { of = boxed }, Table(-480, Ground, 420, 170, "#FFE3A0"), Friend("jun", 620, Pose.Eat, 1.45f, Feet - 60, "🎂").Feels(Feeling.Yummy)),
                boxed)).Or([Other("Dad", 0, Dad(0).Wearing(45)), Other("Grandpa", 0, Grandpa(0).Wearing(71))]),
            new QuestionPage("She is sixty-nine, and she loves dancing!", "Grandma", View(Place.Street, Mood.Night | Mood.Snow, 1.2f, 0, 40,
                Other("Mum", -310, Friend("mum", -310, Pose.Stand, 1.15f, Feet).Wearing(43)),
                Guest("Grandma", 210, Grandma().Wearing(69),
                    Grandma(Pose.Dance).Wearing(69), Pic("✨", -60, 400, 230).Comes(.2f).Sounds("fx:pop", .2f), Pic("🎉", 450, 370, 200).Comes(.6f).Sounds("fx:pop", .6f)),
                Other("Great-grandma", 730, Eldest(730).Wearing(94)))).Or([Other("Mei", 0, Friend("mei", 0, Pose.Stand, 1.05f, Feet).Wearing(7))]),
            new QuestionPage("He is forty-five. Oh, a grey hair!", "Dad", View(Place.Bathroom, 1.3f, 100, 40,
                Other("Grandpa", -260, Grandpa(-260).Wearing(71)),
                Guest("Dad", 220, Dad(220).Wearing(45), GreyHair(Friend("dad", 220, Pose.Ears, 1.05f, Feet)), Pic("❗", 480, 260, 170).Comes(.3f)),
                Other("Jun", 680, Jun(680).Wearing(8)))).Or([Other("Great-grandpa", 0, Oldest(0).Wearing(96))]),
            new QuestionPage("He is ninety-six, and he has a tall hat.", "Great-grandpa", View(Place.Park, 1.2f, -100, 40,
                Other("Great-grandma", -260, Eldest(-260).Wearing(94)),
                Guest("Great-grandpa", 250, Oldest(250).Wearing(96),
                    Friend("👴🏻", 250, Pose.RideAHorse, 1, Feet, "🦕", "🎩").Feels(Feeling.Laughs)),
                Other("Grandpa", 720, Grandpa(720).Wearing(71)))).Or([Other("Dad", 0, Dad(0).Wearing(45))]),
            new QuestionPage("Grandma is cold. Who is her mum?", "Great-grandma", View(Place.Snow, 1.2f, 100, 40,
                cold,
                Guest("Great-grandma", 230, Eldest(230),
                    new Instead { of = cold }, Friend("grandma", -260, Pose.Stand, 1.15f, Feet).PutsOn("🧣", "🧤").Feels(Feeling.Shy), Eldest(230, Pose.Point), Pic("❤️", -10, 280, 170).Comes(.3f)),
                Other("Mei", 690, Friend("mei", 690, Pose.Stand, 1.05f, Feet))), "Put on your scarf, my little girl!").Or([Other("Mum", 0, Friend("mum", 0, Pose.Stand, 1.15f, Feet)), Other("Great-grandpa", 0, Oldest(0))]),
            new QuestionPage("Spring, summer, autumn, winter! What is it?", "year", View(Place.Room, 1.3f, 0, 40,
                Spot("clock", -260, -130, 330, 330, Pic("⏰", -260, -130, 330)),
                Spot("year", 220, -20, 460, 460, Pic(wholeYear, 220, -40, 480),
                    Pic(wholeYear, 220, -40, 480), Pic("⛄", -60, 300, 230).Comes(.1f), Pic("🌷", 130, 350, 230).Comes(.4f), Pic("🌞", 330, 350, 230).Comes(.7f), Pic("🍂", 520, 290, 230).Comes(1)),
                Spot("cake", 700, -130, 330, 330, Pic("🎂", 700, -130, 330)))).Or("🎁"),
            new QuestionPage("Grandpa is seventy-one. Which balloon is his?", "71", View(Place.Hills, 1.2f, 0, 0,
                Balloon(17, -230, Color.Red), Balloon(71, 250, Color.Blue,
                    AsOne(Balloons.Full(Color.Blue, 250, 320, 330, "71"), Friend("grandpa", 250, Pose.PointUp, .72f, -400).Moves(250, -330, .2f, .8f).Feels(Feeling.Laughs).Meant())),
                Balloon(77, 720, Color.Green))).Or([Balloon(70, 0, Color.Yellow)]),
            new QuestionPage("Shh! Which bed is Great-grandpa's?", "Great-grandpa", View(new(Place.Bedroom, Mood.Night) { Without = Furnishing.All }, 1.2f, 0, 40,
                Other("Grandpa", -310, InBed(-310, Color.Green, Asleep(Friend("grandpa", 0, size: .72f)))),
                Guest("Great-grandpa", 240, InBed(240, Color.Blue, Asleep(Grandfather(0, size: .72f))),
                    InBed(240, Color.Blue, Grandfather(0, Pose.Cheer, .8f).Feels(Feeling.Laughs))),
                Other("Grandma", 770, InBed(770, "#FF9CC0", Asleep(Friend("grandma", 0, size: .72f)))))).Or([Other("Great-grandma", 0, InBed(0, Color.Orange, Asleep(Granny(0, size: .72f))))]));
        // The times in the last picture follow one another: the horn sounds at .2, the candles go
        // out at 1.2, and Jun takes his hands from his ears to cheer at 2.6. Move one and the
        // others have to move with it.
        return Closing(quiz, Grows.Cake)
            .Ends("mei", "The cake is ready! But where is Great-grandma?")
            .Farewell(([(granny, "Tooooot!"), ("jun", "Wow! All the candles are out!")],
                View(Place.Party, Mood.Evening, 1.4f, 0, 40,
                    Cake(150, 1.2f, 820),
                    Granny(-560, Pose.Hold, 1.4f, -430, "🎺").Sounds("tune@tuba:C5:0.2 E5:0.2 G5:0.2 C6:1", .2f),
                    Friend("jun", 780, Pose.Ears, 1, -400).Does(Pose.Cheer, 2.6f))));

        // The number is both the name of the spot and the text on the balloon, so Balloon(71, …)
        // is what the answer "71" points to. The wrong ones, 17, 77 and 70, each share a digit
        // with it.
        static Node Balloon(int number, float x, Color colour, Node? found = null)
        {
            // A function and not a variable, since every call has to make a new balloon.
            Node Waits() => Balloons.Full(colour, x, 130, 330, $"{number}");
            // Without a found picture, Waits is called a second time, and the balloon simply stays
            // as it was. Only 71 brings one of its own, with Grandpa rising beside it.
            return Spot($"{number}", x, 130, 380, 430, Waits(), found ?? Waits());
        }
    }
}
