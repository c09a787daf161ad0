/*
 * Turns a ready-made talk with questions into a playground scene. V6 lets TalkAndAsk build
 * everything, then takes away its players, lays five pictures under the five lines, and makes the
 * answer panel into a swing. Each question gets a page that is built twice, once with nobody named
 * and once with the one who is asked for, and a ChangesPlaces that moves the answers. The static
 * methods only draw the pictures.
 */
namespace Kestova.Camps;

// On the playground: a snail that is quick, and a turtle that sleeps in a shoe.
public sealed partial class C2_L06
{
    public Node V6()
    {
        var scene = TalkAndAsk(
            [
                ("mei", "Do you have a pet, Bear?"),
                ("bear proud", "Yes! I have a snail. Go, go, go!"),
                ("mei happy", "Wow! What a fast snail!"),
                ("bear happy", "And you? Do you have a pet?"),
                ("mei", "I have a turtle. Shh!"),
            ],
            [("snail", PictureOf("snail")), ("turtle", PictureOf("turtle")), ("snake", PictureOf("snake"))],
            ("Whoosh! Who's coming down so fast?", "snail", "Yes! It's Bear's fast snail."),
            ("Somebody is in Mei's shoe. Who is it?", "turtle", "Yes! It's so nice and warm in there."),
            ("Mei's pet has four legs. What is it?", "turtle", "Yes! Mei has a turtle. Good night!"));
        // The pages bring their own Mei and Bear, so these would be seen twice. ToArray is needed
        // because Destroy changes the children that are being walked through.
        foreach (var player in scene.Children.Where(c => c.Name is "mei" or "bear").ToArray()) player.Destroy();
        // Five pages for the five lines of the talk, in the same order.
        scene.ToldOn(OnTheSwing(), DownTheSlide(), Caught(), OnHisHead(), InTheShoe());
        var answers = scene["ButtonPanel"];
        (answers.Position, answers.Zoom) = (new(60, 320), 1.25f);
        // They sit on a board between two ropes.
        foreach (var pet in answers.AllBelow<Shape>().Where(shape => shape.Node.Name is "snail" or "turtle" or "snake").ToArray())
        {
            (pet.Color, pet.Border, pet.Shadow) = (Color.Clear, 0, 0);
            // Counts on the picture being the second child of each pet's node.
            pet.Node.Children[1].Sized(1.3f);
        }
        // Index 0 puts the swing behind the answers. The ropes at -385 and 385 end at -80, just at
        // the plank, which reaches 25 further out on each side.
        answers.Add(AsOne(Cord("#B98552", 9, new(-385, 220), new(-385, -80)), Cord("#B98552", 9, new(385, 220), new(385, -80)), Plank(0, -84, 820, 30)), 0);
        // Finds the places through the shapes that hang directly in them. The ropes and the plank
        // are searched too, but the name keeps out what is not a place.
        Node[] places = [.. answers.AllBelow<Shape>().Select(shape => shape.Node.Parent!).Where(node => node.Name == "place")];
        // The three questions share one array and differ in By. If the places run snail, turtle,
        // snake, then By 1 puts the snail in the middle, By 2 the turtle on the left, and By 1 the
        // turtle on the right, so the right answer sits elsewhere each time.
        Node Mixed(Node question, int by) => question.With(new ChangesPlaces { Answers = places, By = by });
        // Goes in at the index of EndFrame, and so comes before it. The pages must keep the order
        // of the questions above.
        scene.Add(Later("QuizPanel", new Node { With = { Mixed(Asked(SomethingComes, Snail), 1), Mixed(Asked(TheShoe, Turtle), 2), Mixed(Asked(AtHome, Turtle), 1) } }.Fill()), scene["EndFrame"].Index);
        scene["EndFrame"].Fill().Add(AtHome(Turtle));
        return scene;
    }

    /// <summary>Who it is shows with the right answer.</summary>
    static Node Asked(Func<Sprite?, Node> page, Sprite who) => Later(new Node("question") { With = { page(null), Later("right", page(who)) } }.Fill());

    static Node OnTheSwing() => View(Place.Playground, 1.3f, 0, 60,
        Near("swing", -300, 60, 1200),
        Friend("mei", -300, Pose.Sit, .95f, -270).Looks(8, 0),
        Friend("bear", 520, Pose.Stand, 1.15f, -440));

    // It comes down to us, and gets larger and larger.
    static Node DownTheSlide() => View(Place.Playground, 1.3f, -280, 160,
        Cut("M -90 0 H 90 L 520 700 H -520 Z", 0, "#7CC4FF", "#2F86E0").At(190, 200),
        Stroke("M -90 0 L -520 700 M 90 0 L 520 700", 54, "#FFB3A8", "#E8475B").At(190, 200),
        Friend("snail", 190, Pose.Cheer, .35f, 170).Moves(190, -400, 1.2f, .7f).Grows(5, 1.2f, .7f).Sounds("fx:whoosh", 1.2f),
        Friend("bear", -620, Pose.PointUp, 1.5f, -700).FacingRight().Feels(Feeling.Proud));

    /// <summary>
    /// The snail bobs above Mei's hands at her own x, 160, so the two have to be moved together.
    /// </summary>
    static Node Caught() => View(Place.Playground, 1.4f, 200, 60,
        Friend("mei", 160, Pose.Cheer, 1.5f, -640).Feels(Feeling.Surprised).Looks(0, -8),
        Friend("snail", 160, Pose.Cheer, .8f, 140).Bobs(0, 60, .2f),
        Pic("💨", -330, 250, 330),
        Friend("bear", -640, Pose.Clap, .8f, -330));

    /// <summary>
    /// The snail shares Bear's x, -120, and her y of 215 fits his size of 1.5; change his size and
    /// she no longer sits on his head.
    /// </summary>
    static Node OnHisHead() => View(Place.Playground, Mood.Evening, 1.6f, 400, 60,
        Friend("bear", -120, Pose.Ask, 1.5f, -680).FacingRight().Feels(Feeling.Happy),
        Friend("snail", -120, Pose.Laugh, .7f, 215),
        Friend("mei", 640, Pose.Think, 1, -440));

    static Node InTheShoe() => View(Place.Playground, Mood.Evening, 1.8f, -300, 200,
        Pic("👟", 260, -210, 860),
        Friend(Turtle, 330, Pose.Sleep, 1.05f, -125).Floating(),
        Pic("💤", 690, 170, 200),
        Friend("mei", -520, Pose.Hush, 1.5f, -640).FacingRight().Looks(8, 4));

    /// <summary>
    /// With null only the wind is there. Anybody else brings the snail, whoever is named.
    /// </summary>
    static Node SomethingComes(Sprite? who) => View(Place.Playground, 1.3f, 0, 60,
        Pic("🛝", -200, -110, 860).Floating(),
        who is null ? Pic("💨", 330, -230, 330).Wobbles(8, .2f) : Friend("snail", 400, Pose.Cheer, 1.4f, -400));

    /// <summary>
    /// Here the name does count. The pet is listed before the shoe and so looks out from behind it;
    /// with null that piece is simply left out.
    /// </summary>
    static Node TheShoe(Sprite? who) => View(Place.Playground, Mood.Evening, 1.8f, -300, 200,
        who is null ? null : Friend(who.Name, 0, Pose.Wave, .8f, -210).Floating(),
        Pic("👟", 60, -255, 740).Wobbles(5, .4f));

    /// <summary>
    /// Null shows a closed box that wobbles, and otherwise the turtle stands there. The end frame
    /// uses the second form as well.
    /// </summary>
    static Node AtHome(Sprite? who) => View(Place.Bedroom, Mood.Night, 1.2f, 0, 40,
        Friend("mei", -420, Pose.Kneel, 1.2f, -440).FacingRight().Wears(Clothes.Pyjamas),
        who is null ? Pic("📦", 240, -180, 520).Wobbles(6, .3f) : Friend(Turtle, 220, Pose.Stand, 1.5f, -400));
}
