/*
 * Closes the lesson with ten riddles, a short ending and a feast. V8 builds its pages with small
 * local functions: a Piece is a thing to tap together with what is seen after the right tap, and
 * wrong things have nothing to show. AskOnPages joins the pages, Closing adds the cake that grows,
 * and Ends and Farewell put the last lines behind it. Feast is the picture for both farewell
 * lines.
 */
using static Kestova.Camps.OnTheGround;

namespace Kestova.Camps;

// Elephant helps with everything, until the ladder breaks once more; then there is cake.
public sealed partial class C2_L20
{
    public Node V8()
    {
        // Door and window are chosen here, the other names go to PictureOf. The name is also what
        // the page's answer is compared with, so both must be spelled alike.
        Node Piece(string name, float x, float size, params IEnumerable<IPiece?> then) => Thing(name, name switch { "door" => Door, "window" => "🪟", _ => PictureOf(name) }, x, size, then);
        // Always on NearFeet, so that his size can change from page to page while he keeps the
        // same ground.
        static Node Elephant(float x, Pose pose = Pose.Stand, float size = 1.4f) => Friend("🐘", x, pose, size, NearFeet);
        // Toe and wet are kept in variables because each is needed twice: it stands on the page,
        // and Instead names the same node as the one to be replaced after the right tap. A second
        // Friend made on the spot would not be the one that is seen.
        Node toe = Who("fox", -140, Pose.Toes).Feels(Feeling.Cries), wet = Elephant(-110, size: .85f), knocks = Who("fox", -130, Pose.Listen).FacingRight();

        // Pages with two pieces name a third word with Or, the others have three things to tap.
        // Those with Or need the type written out, since a bare new can't be followed by a call.
        // The ladder is the answer twice: on the fourth page it leads to the moon, and on the last
        // it breaks, which has to stay last because the ending speaks of cake and no longer of
        // climbing.
        return Closing(AskOnPages(Place.Forest, "fox",
            new QuestionPage("Knock, knock, knock! Ow, my toe!", "hammer", Close(Place.Forest, toe,
                Piece("hammer", 250, 430, new Instead { of = toe }, Elephant(400, Pose.Cheer), Who("fox", -140, Pose.Laugh), Pic(Hammer, 260, 340, 300).Turns(40, .1f, .3f).Turns(-20, .5f, .3f)), Piece("ladder", 740, 340))).Or("wood"),
            new("It's green, and birds sing in it.", "tree", Close(Place.Meadow, Mood.Day, 200, Piece("ladder", -290, 430),
                Piece("tree", 220, 760, Pic(Tree, 220, -70, 800).Wobbles(3, .1f).Wobbles(3, .8f), Friend("🐦", 30, Pose.Cheer, .7f, 130),
                    Friend("🐦", 400, Pose.Cheer, .7f, 110), Pic("🎶", 620, 330, 190).Comes(.3f)), Piece("wood", 740, 400))),
            new QuestionPage("It's raining on it, but we are dry.", "roof", Close(Place.Street, Mood.Rain, wet,
                Piece("roof", 300, 430, new Instead { of = wet }, Elephant(210, Pose.Sit, 1.3f), Who("mouse", 560, Pose.Cheer, .7f), Pic(Roof, 250, 260, 980)), Piece("window", 760, 320))).Or("hammer"),
            new("We go up, up, up on it!", "ladder", Close(Place.Hills, Mood.Night, Piece("hammer", -290, 420),
                // Up to the moon.
                Piece("ladder", 220, 600, Pic("🌙", 420, 330, 330), Pic(Ladder, 220, -80, 760).Turned(8), Friend("mouse", 200, Pose.Climb, .75f, -400).AtIt().Moves(260, -20, .1f, 1.2f)), Piece("door", 740, 430))),
            new("Bear sleeps on it. It was a tree!", "wood", Close(Place.Forest, Mood.Night, 200, Piece("wall", -290, 430),
                Piece("wood", 220, 430, Logs(220, -310, 260, 4), Friend("bear", 220, Pose.Sleep, 1.05f, -220, wears: "nightcap"), Pic("💤", 560, 200, 220).Comes(.3f)), Piece("roof", 740, 430))),
            new QuestionPage("Who is there? Open it, please!", "door", Close(Place.Garden, knocks,
                // He is larger than the door.
                Piece("door", 300, 560, Elephant(500, Pose.Cheer, 1.6f), Pic(Door, 170, -170, 540).Floating().Turns(-10, .1f, .3f)), Piece("window", 800, 290))).Or("wall"),
            new("Mouse can look out of it and wave.", "window", Close(Place.Street, Mood.Evening, 200, Piece("door", -290, 430),
                Piece("window", 230, 430, Box(230, -190, 520, 460, 40, "#FFE9A8", "#FFC568"), Friend("mouse", 230, Pose.Wave, 1.1f, -400), Box(230, -190, 560, 500, 50, Color.Clear).Edged(46, Color.White)),
                Piece("roof", 740, 430))),
            new QuestionPage("Heavy, heavy! A house has four of them.", "wall", Close(Place.Hills, Mood.Evening, 100,
                Piece("wall", 330, 420, Elephant(340, Pose.Cheer), Pic(Wall, 240, 255, 420).Wobbles(7, .2f).Wobbles(7, .9f), Who("fox", -170, Pose.Clap)), Piece("wood", 790, 300))).Or("ladder"),
            new("Mouse can run down his long nose.", "elephant", Close(Place.Meadow, Mood.Evening, 100, Spot("bear", -310, -180, 330, 500, Who("bear", -310, size: .95f)),
                Spot("elephant", 230, -60, 620, 720, Elephant(230, size: 1.8f), Elephant(230, Pose.Cheer, 1.8f), Friend("mouse", 150, Pose.Cheer, .6f, 330).Floating().Moves(20, 120, .2f, .3f).Moves(-60, -430, .6f, .4f)),
                Spot("owl", 760, -190, 300, 480, Who("owl", 760, size: .95f)))),
            new("Crack! Now we can't go up!", "ladder", Close(Place.Forest, Mood.Night, Piece("window", -290, 400),
                Piece("ladder", 220, 560, Pic("broken-ladder", 70, -240, 420).Turned(-20), Elephant(410, Pose.Sit, 1.5f).Feels(Feeling.Shy), Pic("💥", 60, 130, 260).Comes(.1f).Sounds("fx:break", .1f)),
                Piece("wall", 740, 420)))), Grows.Cake)
            .Ends("fox", "Look! The cake is ready!")
            .Farewell(([("fox laughs", "We have a house, and we have cake!"), ("bear yummy", "One for you, and two for me!")], Feast()));
    }

    /// <summary>
    /// Grown takes the same Grows.Cake that V8 gives to Closing, so the cake on this picture is the
    /// one from the riddles; change both or neither. The light and the confetti come before the
    /// friends and so stay behind them, and the cake stands at 60, between Fox and Mouse.
    /// </summary>
    static Node Feast() => View(Place.Forest, Mood.Night, 1.3f, 0, 60,
        House(ByNight, 480, 1250),
        Pic("soft light", -130, -60, 1200),
        new Confetti(),
        Friend("🐘", 560, Pose.Cheer, 1.25f, -450),
        Friend("bear", -760, Pose.Eat, 1.2f, -480, "🍰", "nightcap").Feels(Feeling.Yummy),
        Friend("fox", -340, Pose.Cheer, .95f, -420).Feels(Feeling.Laughs),
        Grown(Grows.Cake, "fox", 60, -450, 1.2f),
        Friend("mouse", 330, Pose.Clap, .8f, -460));
}
