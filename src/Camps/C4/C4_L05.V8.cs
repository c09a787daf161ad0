/*
 * Builds a quiz of ten picture pages, each with three things to touch, and a house whose windows
 * light up as answers come in. The small helpers at the top draw furniture, mostly as wrong
 * choices, and V8 puts them together with a larger right choice that carries its own little scene
 * for the answer. HouseOfFriends supplies the house as pieces numbered by how many right answers
 * they need, and V8 adds these to the quiz before wrapping it with a counter and a closing
 * picture. Ten questions, ten windows and ten friends belong together, so none of these numbers
 * can change alone.
 */
namespace Kestova.Camps;

// Each question is asked in another room. With each right answer a window of the house lights up.
public sealed partial class C4_L05
{
    /// <summary>
    /// Puts Panda at the common foot height. Where he has to sit higher, as on the sofa with his
    /// friends, the caller moves him afterwards with At.
    /// </summary>
    static Node Panda(float x, Pose pose, float size = 1.2f) => Friend("panda", x, pose, size, NearFeet);

    /// <summary>
    /// The small furniture already carries a Spot name that is also an answer elsewhere. Use it
    /// only on pages that ask for something else, or two things on the page would bear the right
    /// name.
    /// </summary>
    static Node SmallSofa(float x) => Spot("sofa", x, -210, 460, 270, Pic("scenery/sofa", x, -210, 460));

    static Node SmallToilet(float x) => Spot("toilet", x, -230, 300, 340, Pic(Toilet, x, -230, 330));

    static Node SmallBath(float x) => Spot("bath", x, -260, 430, 270, Pic("scenery/long bath", x, -270, 430));

    /// <summary>
    /// Gives only the picture and no Spot, unlike its neighbours, because the two pages that ask
    /// for the slipper wrap it in a Spot of their own, with the scene for the right answer inside.
    /// </summary>
    static Node Slippers(float x) => Pic("slippers", x, -270, 360);

    // Something small to choose from where there is little room.
    static Node Left(string what, Sprite look, float x) => Spot(what, x, -330, 190, 190, Pic(look, x, -330, 190));

    // They are half as tall as what else there is.
    static Node SmallSlippers(float x = 865) => Spot("slipper", x, -330, 190, 190, Group("pair", x, -330, 190, 190, new Shape { Color = Color.Clear, Touchable = false }, Pic("slippers", 0, -37, 116)));

    /// <summary>
    /// No question has "teddy" as its answer, so it can stand on any page as a wrong choice.
    /// </summary>
    static Node Teddy(float x) => Left("teddy", "🧸", x);

    // A balcony on the wall of a house.
    static Node HighUp(float x, float y, Node? who = null) => AsOne([Box(x, y + 90, 230, 380, 20, "#A8E0FF", "#58BFFF").Edged(16, Color.White), who, .. Railing(x, y, 560, 150), Plank(x, y - 160, 600, 40)]);

    /// <summary>
    /// Two sides times two heights give four windows around a free middle, where the balcony hangs.
    /// They sit at 39% of the width from the centre: for x 330 and width 900 that is 351 to each
    /// side, so at -21 and 681. AsOne hands the front and its windows over as a single node.
    /// </summary>
    static Node Wall(float x, float width, Color color) => AsOne(
    [
        Front(x, width, color),
        .. new[] { -1, 1 }.SelectMany(side => new[] { 250, -130 }.Select(y => Box(x + side * width * .39f, y, 130, 210, 20, "#BFE6FF", "#7FC1EE").Edged(14, Color.White))),
    ]);

    public Node V8()
    {
        // These five figures are made ahead because each is needed twice: once on its page, and
        // once in the Instead that swaps it for a new figure when the answer is right. Both places
        // must use the same variable, as an equal figure made anew would not be the one on the
        // page. The two barefoot Pandas have the same size and height as the one in slippers who
        // follows, so he doesn't jump at the swap.
        Node cold = Friend("panda", -480, Pose.Explain, 1.15f, -350).Wears(Clothes.Barefoot), juice = Panda(-480, Pose.Wave),
            tired = Panda(-480, Pose.Stand).Feels(Feeling.Tired), dirty = Panda(-480, Pose.Hold), barefoot = Friend("panda", -480, Pose.Shrug, 1.15f, -350).Wears(Clothes.Barefoot);
        // On each page exactly one of the three Spots bears the answer's name. In that Spot the
        // first node is how the thing looks while the question is open, and the nodes after it
        // make up the scene for the right answer: the empty bath comes first, then the bath with
        // ten ducks. A look made of several pieces therefore has to go through AsOne, like the
        // door with its tulips, or the second piece would count as part of the scene. Wrong
        // choices have just the one node.
        var quiz = AskOnPages(Place.LivingRoom, "panda",
            new QuestionPage("One for my foot, and one for the kitten!", "slipper", View(Place.Bedroom, 1.35f, 0, 40,
                barefoot,
                Spot("slipper", 170, -260, 380, 380, Slippers(170),
                    new Instead { of = barefoot },
                    Friend("panda", -480, Pose.Cheer, 1.15f, -350).Wears(Clothes.Slippers),
                    Kitten(170, -440, .95f)),
                Teddy(-130),
                SmallSofa(680)).Bare()).Or("scenery/long bath"),
            new QuestionPage("Quack! Where are ten friends swimming?", "bath", View(Place.Bathroom, Mood.Evening, 1.35f, 0, 40,
                SmallToilet(-430),
                SmallSlippers(),
                Spot("bath", 300, -200, 1100, 420, Bath(300, -230, 1100), Bath(300, -230, 1100, TenDucks(260, -80, 170, .1f)))).Bare(Furnishing.Bath)).Or("sofa"),
            new QuestionPage("Three friends can watch a film on it.", "sofa", View(Place.LivingRoom, Mood.Night, 1.35f, 0, 40,
                SmallBath(-430),
                SmallSlippers(),
                Spot("sofa", 330, -130, 1100, 520, Sofa(330, -270, 2.2f),
                    Sofa(330, -270, 2.2f),
                    Friend("pip", 60, Pose.Sit, .9f, -340),
                    Panda(330, Pose.Sit, .95f).At(330, -340),
                    Friend("mouse", 600, Pose.Sit, 1, -340),
                    Pic("🍿", 330, -130, 240).Comes(.4f))).Bare()).Or("toilet"),
            new QuestionPage("I'm under the sky, but I'm not in the street.", "balcony", Page(Place.Street,
                Wall(330, 900, "#F7B98F"),
                Spot("bench", -430, -300, 380, 260, Pic("bench", -430, -310, 380)),
                Spot("door", 110, -250, 260, 400, Near("door", 110, -230, 420)),
                Spot("balcony", 330, 190, 600, 440, HighUp(330, 130), HighUp(330, 130, Friend("pip", 330, Pose.Cheer, .75f, 20))))),
            new QuestionPage("My bed, my bath and my kitchen are in it. What is it?", "flat", Page(Place.Street, Mood.Night,
                Spot("school", -390, -150, 520, 520, Pic("🏫", -390, -150, 560)),
                Spot("shop", 790, -150, 520, 520, Pic("🏪", 790, -150, 560)),
                // Nobody is at the window yet.
                Spot("flat", 330, -150, 520, 520, Pic("🏢", 330, -150, 560),
                    Pic(Flat, 330, 20, 940).Wobbles(2, .1f),
                    Window(236, 250, 1.1f).Comes(.1f)))).Or("⛺"),
            new QuestionPage("I sit on it, but not to watch a film. Please knock!", "toilet", View(Place.Bathroom, Mood.Night, 1.35f, 0, 40,
                juice,
                SmallSofa(700),
                SmallSlippers(-560),
                Spot("toilet", 230, -180, 460, 520, Pic(Toilet, 230, -200, 500),
                    new Instead { of = juice },
                    // Somebody was quicker.
                    Stretched("scenery/door", 230, -30, 500, 820).Sounds("fx:knock", .7f),
                    Panda(-480, Pose.Run).Moves(-90, NearFeet, .1f, .5f).Does(Pose.Knees, .7f).Trembles(.8f))).Bare()).Or("scenery/long bath"),
            new QuestionPage("The floor is cold. What do I put on?", "slipper", View(Place.Kitchen, Mood.Snow, 1.35f, 0, 40,
                cold,
                Spot("slipper", 210, -260, 380, 380, Slippers(210),
                    new Instead { of = cold },
                    Friend("panda", -480, Pose.Cheer, 1.15f, -350).Wears(Clothes.Slippers)),
                Teddy(-130),
                SmallBath(700)).Bare()).Or("sofa"),
            new QuestionPage("Tulips live here, high up over the street.", "balcony", Page(Place.Street, Mood.Evening,
                Wall(60, 1000, "#BFD9F5"),
                // There are tulips everywhere.
                Spot("door", -330, -250, 300, 400, AsOne(Near("door", -330, -230, 420), Pic("🌷", -470, -340, 170), Pic("🌷", -190, -340, 170))),
                Spot("car", 720, -250, 380, 360, AsOne(Pic("🚗", 720, -300, 380), Pic("🌷", 680, -130, 150), Pic("🌷", 780, -130, 150))),
                Spot("balcony", 60, 190, 600, 440, HighUp(60, 130), HighUp(60, 130, Friend("panda", 60, Pose.Water, .75f, 20)), Pic("💦", 200, -60, 220).Comes(.3f).Moves(200, -330, .5f, .6f)))),
            new QuestionPage("First it's full of water, then it's full of me!", "bath", View(Place.Bathroom, 1.35f, 0, 40,
                dirty,
                Teddy(-210),
                SmallSlippers(),
                Spot("bath", 340, -220, 640, 340, Pic("scenery/long bath", 340, -230, 640),
                    new Instead { of = dirty },
                    Bath(340, -230, 1000, Friend("panda", 340, Pose.Laugh, 1.2f, -370)),
                    Pic("💦", -130, 60, 300).Comes(.1f),
                    Pic("💦", 790, 60, 300).Mirrored().Comes(.3f))).Bare(Furnishing.Bath)).Or("sofa"),
            new QuestionPage("It's long and soft, and I sleep on it.", "sofa", View(Place.LivingRoom, Mood.Night, 1.35f, 0, 40,
                tired,
                Teddy(-210),
                SmallSlippers(),
                Spot("sofa", 330, -130, 1100, 520, Sofa(330, -270, 2.2f),
                    new Instead { of = tired },
                    Sofa(330, -270, 2.2f),
                    Friend("panda", 330, Pose.Sleep, 1.1f, -190),
                    Friend("🐈", 330, Pose.Sleep, .6f, 60).Comes(.4f),
                    Pic("💤", 640, 230, 170).Comes(.6f))).Bare()).Or("scenery/long bath"));
        // The pieces go into the quiz and not into a page, so one house serves all ten questions.
        foreach (var piece in HouseOfFriends()) quiz.Add(piece);
        // The closing picture uses the sofa, the answer to the last question, and now the cat has
        // it while Panda and Pip sit on the ground.
        return WithCounter(quiz,
            Page(Place.LivingRoom, Mood.Night,
                Sofa(0, -230, 2.9f),
                Friend("🐈", 0, Pose.Laugh, 1.5f, -130),
                Friend("panda", -660, Pose.SitOnTheGround, 1.15f, -440),
                Friend("pip", 680, Pose.SitOnTheGround, 1.15f, -440)).Bare())
            .Ends("🐱", "Meow! This sofa is for me!");
    }

    /// <summary>
    /// The number in With ties a piece to the count of right answers: 0 for the house and its dark
    /// windows, which are there from the start, and 1 to 10 for the lit ones. The order of the
    /// yields matters as well, since later pieces lie over earlier ones.
    /// </summary>
    static IEnumerable<Node> HouseOfFriends()
    {
        // The middle of the house, from which all other positions follow. At 270 wide it reaches
        // from -935 to -665, just clear of the school's Spot, which begins at -650. Moving or
        // widening the house, or moving things further left, can make them overlap.
        const float x = -800, y = 10;
        // One friend for each window, in the order they appear: the cat after the first right
        // answer, the duck after the second. The loop below reads indexes 0 to 9, so a shorter
        // list would throw.
        Sprite[] friends = ["🐱", "🦆", "🐭", "🐥", "🐼", "🐻", "🐰", "🦊", "🐸", "🦉"];
        yield return Box(x, y, 270, 660, 24, "#7F9BD6", "#5B74B5").With(0);
        // The roof is 30 wider than the house, 15 on each side, and its lower edge at 332 dips 8
        // below the top of the wall at 340, so no gap shows.
        yield return Box(x, y + 345, 300, 46, 20, "#E8685A", "#C94F44").With(0);
        // Ten places in two columns of five. Steps of 120 and 124 leave gaps of 20 between windows
        // of 100 by 104. They are kept in an array because both loops use them and the second one
        // reads them from the end.
        Vector2[] windows = [.. InRows(10, 2, 120, 124, x, y)];
        // Same size and corners as the lit windows, so each of those covers its dark one
        // completely.
        foreach (var at in windows) yield return Box(at.X, at.Y, 100, 104, 16, "#3D4E86", "#2E3B6B").With(0);
        // Counts the places backwards while the friends go forwards: i = 0 puts the cat in
        // windows[9] with number 1, and i = 9 puts the owl in windows[0] with number 10. The + 1
        // keeps the house dark until the first right answer.
        for (var i = 0; i < 10; i++)
            yield return Group($"window {i}", windows[9 - i].X, windows[9 - i].Y, 100, 104, new Shape { Color = "#FFF1A8", Bottom = "#FFD35C", Radius = 16, Touchable = false }, Pic(friends[i], 0, -4, 88)).With(i + 1);
    }
}
