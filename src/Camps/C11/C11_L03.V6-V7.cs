/*
 * Builds two more scenes of pages and questions: Pip's photos of the weather, and Rabbit choosing
 * what to wear. Both hand their pages and questions to AsksOnPages, and a question's key has to
 * equal the name of one Spot in its view. In V6 local helpers put a white flash over a page or add
 * one to a right answer. In V7 a waiting rabbit is made for each question first, and the answer
 * replaces exactly that node with a dressed one.
 */
namespace Kestova.Camps;

// Pip takes photos, and there is somebody in the corner of each.
public sealed partial class C11_L03
{
    /// <summary>
    /// The picture's centre lies .47 of its size above Feet, a little less than half, so the stalk
    /// sinks slightly into the ground: about 20 at size 660. Mouse grows with the mushroom, with a
    /// scale of about 1.03 at 660 and 1.34 at 860, so she fits under it at either size.
    /// </summary>
    static Node Mushroom(float x, float size, Pose does = Pose.SitOnTheGround) => AsOne(Pic("🍄", x, Feet + size * .47f, size), Friend("mouse", x, does, size / 640, Feet));

    /// <summary>
    /// After an opening page without a flash come four photos made by Shot, and then four questions
    /// in plain views. There only the right spots are wrapped in Found, so a flash goes with the
    /// right answer alone.
    /// </summary>
    public Node V6()
    {
        // A camera's light, and the page on which it flashes.
        static Node Shot(Place place, Mood mood, float zoom, params IEnumerable<IPiece?> with)
        {
            // Centred on the page, the box reaches 980 to each side and 560 up and down. It is a
            // node of its own, apart from the picture, because the two are treated differently:
            // this one is put in Later, the other is lowered.
            var flash = Later(Box(0, 0, 1960, 1120, 0, "#FFFFFFE6"));
            // Backdrop and pieces become one node, so that a single setting can move the whole
            // picture down. The height follows the zoom as in Room: 1.4 gives 44 and 1.8 gives 68.
            var seen = AsOne([Landscape(new(place, mood), zoom, 0, 60 * zoom - 40), .. with]);
            // The picture is listed after the flash, so without this the order would put it on top
            // and hide the white.
            seen.Lowered = true;
            // The flash is given first and the picture second, the other way round from Room,
            // where the backdrop leads. That order and the lowering above belong together, so
            // don't change only one of them.
            return Page(place, mood, flash, seen);
        }
        // Flash comes last, over the pieces that appear with the right answer. AsOne makes a
        // single node of them, so delays such as Comes(.3f) still belong to the single pieces.
        Node Found(params IEnumerable<IPiece?> who) => AsOne([.. who, Flash()]);
        // On Fox's page the times fit together: he jumps at .2 for .6, so he lands at .8, when
        // both splashes come, and the cloud follows at 1. Change his jump, and the splashes must
        // change too. In the questions the first node of a Spot shows the friend as he waits, and
        // those after it show the answer. The spots given to Or stand around x 0, since they have
        // no place in the view.
        return new C11_L03_V6 { camerasound = "fx:pop" }.AsksOnPages(
            [
                ("pip", "My camera can catch the weather!", Page(Place.Park,
                    Friend("pip", -60, Pose.Hold, 1.6f, Feet, "📷").Feels(Feeling.Proud), Cloud(560, 90, 560), Friend("rabbit", -640, Pose.Wave, 1.1f))),
                ("pip", "Don't move, Rabbit! The breeze is lifting your ears.", Shot(Place.Hills, Mood.Day, 1.4f,
                    Friend("pip", -600, Pose.TakeAPhoto, 1.25f, Feet), Friend("rabbit", 60, Pose.Head, 1.3f, Feet).Feels(Feeling.Laughs), Pic(Breeze, 640, 60, 560).Mirrored(), Pic("🍃", 330, 330, 150).Moves(-330, 380, .3f, 2))),
                ("pip", "Fox, not into the puddle! … Too late.", Shot(Place.Park, Mood.Day, 1.5f,
                    Friend("pip", -600, Pose.Shout, 1.2f, Feet), Water(260, -370, 820), Friend("fox", 700, Pose.Jump, 1.3f, -200).Moves(260, -360, .2f, .6f),
                    Pic("💦", -30, -130, 330).Comes(.8f), Pic("💦", 560, -130, 330).Mirrored().Comes(.8f), Cloud(790, 250, 300).Comes(1))),
                ("pip", "Mouse has a shelter with red dots.", Shot(Place.Forest, Mood.Rain, 1.8f,
                    Mushroom(200, 860), Friend("pip", -560, Pose.TakeAPhoto, 1.25f, Feet), Cloud(760, 190, 360, "rains"))),
                ("pip", "Hold still. You're soaked, but you're beautiful.", Shot(Place.Street, Mood.Rain, 1.5f,
                    Water(200, -390, 760), Friend("bear", 200, Pose.Stand, 1.5f, Feet).Feels(Feeling.Shy), Drops(200, 60, 280), Friend("pip", -500, Pose.Hold, 1.2f, Feet, "towel"), Cloud(750, 190, 380, "rains"))),
            ],
            new QuestionPage("The breeze has combed somebody's long ears. Whose?", "breeze", View(Place.Hills, Mood.Day, 1.3f,
                Spot("fox", -560, -80, 420, 620, Friend("fox", -560, Pose.Head, 1.2f, Feet), Friend("fox", -560, Pose.Laugh, 1.2f, Feet)),
                Spot("breeze", 60, -40, 440, 720, Friend("rabbit", 60, Pose.Head, 1.25f, Feet),
                    Found(Friend("rabbit", 60, Pose.Cheer, 1.25f, Feet).Feels(Feeling.Laughs), Pic(Breeze, 390, 360, 300).Mirrored(), Pic("🍃", 200, 400, 150).Moves(-330, 380, .3f, 1.5f))),
                Spot("bear", 680, -80, 420, 620, Friend("bear", 680, Pose.Head, 1.15f, Feet), Friend("bear", 680, Pose.Laugh, 1.15f, Feet))), "Whoosh! Ears up!").Or(Spot("panda", 0, Friend("panda", 0, Pose.Head, 1.15f, Feet))),
            new QuestionPage("Who loves water, and keeps his shoes on?", "puddle", View(Place.Park, Mood.Day, 1.5f,
                Spot("puddle", 40, -80, 560, 660, AsOne(Water(40, -380, 660), Friend("fox", 40, Pose.Stand, 1.25f, Feet)),
                    Found(Water(40, -380, 760), Friend("fox", 40, Pose.Jump, 1.25f, Feet).Feels(Feeling.Laughs), Pic("💦", -260, -130, 300).Comes(.2f),
                        Pic("💦", 340, -130, 300).Mirrored().Comes(.2f), Cloud(-600, 200, 420, "rains").Comes(.4f)))), "That was Fox, of course. And who wants to be in the picture?").Or(
                Spot("frog", 0, -80, 560, 660, AsOne(Water(0, -380, 660), Pic("🐸", 0, -170, 460))),
                Spot("bear", 0, -80, 560, 660, AsOne(Water(0, -380, 660), Friend("bear", 0, Pose.Stand, 1.25f, Feet).Wears(Clothes.Barefoot))),
                Spot("panda", 0, -80, 560, 660, Friend("panda", 0, Pose.Stand, 1.25f, Feet))),
            new QuestionPage("Whose roof grew out of the ground?", "shelter", View(Place.Forest, Mood.Rain, 1.6f,
                Spot("bear", -560, -60, 420, 680, Friend("bear", -560, Pose.Shelter, 1.15f, Feet), Friend("bear", -560, Pose.Shelter, 1.15f, Feet)),
                Spot("shelter", 80, -110, 620, 600, Mushroom(80, 660), Found(Mushroom(80, 660, Pose.Wave), Cloud(80, 330, 400).Comes(.3f))),
                Spot("panda", 700, -60, 360, 680, Friend("panda", 700, Pose.Shelter, 1.05f, Feet), Friend("panda", 700, Pose.Shelter, 1.05f, Feet))), "Yes, Mouse and her mushroom.").Or(
                Spot("rabbit", 0, -110, 620, 600, AsOne(Pic("⛺", 0, -130, 620), Friend("rabbit", 0, Pose.SitOnTheGround, .8f, Feet)))),
            new QuestionPage("He's standing in a puddle. Who needs three towels?", "soaked", View(Place.Street, Mood.Rain, 1.4f,
                Spot("owl", -600, -90, 400, 600, AsOne(Friend("owl", -600, Pose.Shoulders, 1.1f, Feet).Feels(Feeling.Sad), Pic("💧", -480, 120, 100)), Friend("owl", -600, Pose.Shoulders, 1.1f, Feet)),
                Spot("soaked", 40, -40, 560, 720, AsOne(Water(40, -390, 700), Friend("bear", 40, Pose.Shoulders, 1.35f, Feet).Feels(Feeling.Sad), Drops(40, 0, 250)),
                    Found(Friend("bear", 40, Pose.Hold, 1.35f, Feet, "towel").Feels(Feeling.Happy), Cloud(-330, 260, 360).Comes(.3f), Pic("towel", -330, 180, 200).Comes(.5f))),
                Spot("pip", 700, -120, 340, 520, Friend("pip", 700, Pose.Shelter, .95f, Feet), Friend("pip", 700, Pose.Shelter, .95f, Feet))), "Poor Bear! Four towels. One is for the cloud.").Or(Spot("panda", 0, Friend("panda", 0, Pose.Shelter, 1.1f, Feet))));
    }

    // What Rabbit takes from the hall she wears at once.
    public Node V7()
    {
        // A function and not a variable, because every question needs a rabbit of its own. Goes
        // repeats this place and scale, so she changes her clothes without moving.
        static Node Waits() => Friend("rabbit", -560, Pose.Think, 1.2f, Feet);
        // The index is the number of the question, from 0 to 3, and the same rabbit must be used
        // in its view and in its answer. A fifth question needs a fifth rabbit here, or the index
        // runs out of the array.
        Node[] rabbits = [Waits(), Waits(), Waits(), Waits()];
        // Takes away the waiting rabbit of that day and brings a happy one in her place, in one
        // node that fits into a Spot. Without names in "wears" she only gets the shoes, as with
        // the umbrella on day 0. Day 1 doesn't use this: it writes its own Instead, because there
        // she wears the boots and not these shoes.
        Node Goes(int day, Pose does, params string[] wears) => AsOne(new Instead { of = rabbits[day] }, Friend("rabbit", -560, does, 1.2f, Feet).PutsOn(wears).Dressed(shoes: "#FFC93C").Feels(Feeling.Happy));
        // Three pages lead to four forecasts. Each question has its right Spot, two Others in the
        // view and one more thing in Or, so four things to choose from. The umbrella is right only
        // the first time and wrong in the other three, so its name is a key in one question and a
        // mere Other later. Wrong is set on the question before Or is called, and its hint must
        // fit that forecast. In the last answer the two red boxes are joined by AsOne, so they
        // come together at .6, half a second after the breeze.
        return new C11_L03_V7().AsksOnPages(
            [
                ("rabbit", "I'm going for a walk. Must I take all this?", Page(Place.LivingRoom,
                    Friend("rabbit", -480, Pose.Shrug, 1.35f), Pic("open-suitcase", 200, -150, 640), Pic("☂️", 30, 90, 260), Pic(Boots, 230, 90, 250), Pic("🧣", 420, 80, 230), Friend("owl", 800, Pose.Stand, 1.05f))),
                ("owl", "First ask: what's the weather going to be like?", View(Place.LivingRoom, Mood.Day, 1.5f,
                    Friend("owl", -480, Pose.PointUp, 1.5f, Feet), Friend("rabbit", 260, Pose.Think, 1.3f, Feet))),
                ("rabbit", "The weather forecast knows!", View(Place.LivingRoom, Mood.Day, 1.3f,
                    Pic(Forecast, 330, 0, 860), Friend("rabbit", -430, Pose.Point, 1.25f, Feet), Cloud(-780, 130, 260))),
            ],
            new QuestionPage("\"A grey day. It's going to rain.\"", "umbrella", View(Place.Street, Mood.Day, 1.3f, rabbits[0],
                Other("sunglasses", "🕶️", -60, -230, 380),
                Spot("umbrella", 360, -130, 480, 500, Pic("☂️", 360, -140, 500), Goes(0, Pose.Shelter), Cloud(360, 100, 640, "rains").Comes(.1f)),
                Other("scarf", "🧣", 780, -210, 320)), "Good. Now you'll stay dry.")
            { Wrong = "Think of your wet ears!" }.Or("sandals"),
            new QuestionPage("\"The rain is over, but there are puddles everywhere.\"", "rubber boots", View(Place.Park, Mood.Day, 1.6f, rabbits[1],
                Other("slippers", "slippers", -60, -250, 360),
                Spot("rubber boots", 360, -190, 420, 420, Pic(Boots, 360, -190, 430), new Instead { of = rabbits[1] }, Water(-560, -390, 520),
                    Friend("rabbit", -560, Pose.Cheer, 1.2f, Feet).PutsOn(Boots).Feels(Feeling.Happy),
                    Pic("💦", -300, -160, 300).Mirrored().Comes(.2f), Cloud(360, 130, 560).Comes(.4f)),
                Other("umbrella", "☂️", 770, -230, 320)), "Splash!")
            { Wrong = "Nothing is falling now. But look at the ground!" }.Or("🧤"),
            new QuestionPage("\"Sun, sun, and more sun, all day long!\"", "sunglasses", View(Place.Hills, Mood.Day, 1.2f, rabbits[2],
                Other("umbrella", "☂️", -100, -200, 380),
                Spot("sunglasses", 330, -210, 420, 340, Pic("🕶️", 330, -210, 420), Goes(2, Pose.Cheer, "🕶️"), Pic("☀️", 100, 330, 300).Comes(.1f), Cloud(470, -130, 420).Comes(.1f), Pic("scenery/palm", 330, 60, 900).Floating().Comes(.1f)),
                Other("gloves", "🧤", 760, -230, 320)), "You look like a film star. And who is behind the palm?")
            { Wrong = "It's warm, and it's very bright." }.Or("🧣"),
            new QuestionPage("\"A cold wind is coming from the north.\"", "scarf", View(Place.Meadow, Mood.Evening, 1.5f, rabbits[3],
                Other("sandals", "sandals", -80, -240, 340),
                Spot("scarf", 340, -190, 430, 430, Pic("🧣", 340, -190, 430), Goes(3, Pose.Dance, "🧣"), Pic(Breeze, 420, 90, 620).Mirrored().Comes(.1f), AsOne(Box(420, -12, 350, 58, 29, "#F2545E", "#C9323F"), Box(520, -90, 58, 150, 26, "#F2545E", "#C9323F").Turned(-12)).Comes(.6f)),
                Other("umbrella", "☂️", 770, -210, 340)), "A warm neck is a happy neck.")
            { Wrong = "Brr! What's good for your neck?" }.Or("🕶️"));
    }
}
