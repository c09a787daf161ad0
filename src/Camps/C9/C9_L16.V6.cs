/*
 * Builds a game of guessing prices, in which the price of each thing has to be counted in its
 * picture. One table holds, for each question, the line, the price, the place, the thing on the
 * stall and what happens when it is sold; V6 turns it into the part's problems and into the nodes
 * of the scene. All of these follow the order of the table, so a question is added or moved there
 * and nowhere else.
 */
namespace Kestova.Camps;

// Fox wants a dollar for each of something, and can't count. Other things hang there, too, like all prices that there are.
public sealed partial class C9_L16
{
    /// <summary>
    /// Nothing counts the pictures, so Price must be kept equal to what is drawn: three rabbits,
    /// one wheel, five noodles, four holes, two photos of Fox. The coins in the picture after the
    /// sale must be as many, too. Other things, like the five flowers on the hat or the three
    /// balloons on the bike, have a number that would be wrong.
    /// </summary>
    public Node V6()
    {
        // It is both shown and spoken, so it is written only once.
        const string opening = "I don't know my prices. Can you count for me?";
        // The middle of each thing on the stall; its pieces are placed from here. The pictures of
        // the sale don't use it.
        const float x = 0;
        // Each dollar lies where it belongs.
        static Node Paid(params Vector2[] at) => AsOne(at.Select((to, i) => Coin(100, to.X, to.Y, 150).Floating().Comes(.1f + i * .15f)));
        (string Line, int Price, Backdrop Where, Node Thing, Node Sold)[] asked =
        [
            ("One dollar for each rabbit in this hat!", 3, new(Place.Market),
                AsOne([.. SideBySide(3, 130).Select((to, i) => Pic("🐰", x + to, i == 1 ? 270 : 220, 210)), Pic("🎩", x, -42, 500).Floating(), .. SideBySide(5, 76).Select(to => Pic("🌼", x + to, -135, 92))]),
                View(Place.Theatre, Mood.Day, 1.5f,
                    AsOne(SideBySide(3, 600).Select((to, i) => Friend("rabbit", to, i == 1 ? Pose.Jump : Pose.Dance, 1.15f, -420, wears: "🎩"))),
                    Paid(new(-400, -330), new(200, -330), new(800, -330)))),
            ("One dollar for each wheel of this bike!", 1, new(Place.Street),
                AsOne([Pic(Bike, x, 0, 600).Floating(), .. SideBySide(3, 130).Select((to, i) => Pic("🎈", x - 60 + to, i == 1 ? 330 : 270, 170))]),
                View(Place.Street, Mood.Evening, 1.5f,
                    Pic(Bike, -380, -110, 700), Paid(new Vector2(-200, -260)),
                    Pic("🛞", 560, -280, 270).Moves(780, -280, .2f, 1.6f).Turns(-400, .2f, 1.6f), Friend("dad", 150, Pose.Run, 1.2f, -420).FacingRight().Moves(360, -420, .2f, 1.6f))),
            ("One dollar for each noodle!", 5, new(Place.SchoolYard),
                AsOne(Pic(FiveNoodles, x, -5, 540), Pic("🍓", x - 130, 145, 130), Pic("🍓", x, 200, 130), Pic("🍓", x + 130, 145, 130)),
                View(Place.Kitchen, Mood.Day, 1.5f,
                    Friend("panda", 480, Pose.Eat, 1.4f, -430, "🍜").Feels(Feeling.Yummy), Pic(FiveNoodles, -330, 60, 800),
                    Paid(new(-664, 144), new(-600, -152), new(-330, -284), new(-60, -152), new(4, 144)))),
            ("One dollar for each hole in this umbrella!", 4, new(Place.Park, Mood.Evening),
                Pic(Leaky, x - 20, 70, 840).Floating(),
                View(Place.Park, Mood.Rain, 1.5f,
                    Friend("fox", 0, Pose.Shelter, 1.15f, -430, holds: Leaky),
                    AsOne(new[] { -440, -280, 280, 440 }.Select((to, i) => Coin(100, to * .35f - 130, 250, 150).Floating().Moves(to, i is 0 or 3 ? -200 : -340, .1f + i * .15f, .5f))))),
            ("One dollar for each photo of me!", 2, new(Place.Market, Mood.Night),
                AsOne(Pic(FoxDances, x - 140, -70, 350).Floating().Turned(6), Pic(FoxDances, x + 120, -50, 350).Floating().Turned(-6),
                    Pic("photo of Panda", x - 190, 230, 210), Pic("photo of a boat", x, 250, 210), Pic("photo of a cat", x + 190, 230, 210)),
                // Nobody else wants them.
                View(Place.Bedroom, Mood.Night, 1.5f,
                    Pic(FoxDances, -600, 60, 480), Pic(FoxDances, 600, 60, 480), Friend("fox", 0, Pose.Dance, 1.5f, -430), Paid(new(-600, -260), new(600, -260)))),
        ];
        // A price of 3 becomes "$3.00": the first dollar sign in the braces' text is a plain
        // character. The three answers by voice are the same for all questions, and only the
        // problems come from the table.
        var part = new C9_L16_V6
        {
            introList = opening,
            introClip = Spoken(opening, "fox shy"),
            rightClip = Spoken("You've got it!"),
            higherClip = Spoken("Higher!"),
            lowerClip = Spoken("Lower!"),
            problems = [.. asked.Select(a => Ask(a.Line, $"${a.Price}.00"))],
        };
        // It has no words of its own yet. It is kept in a variable because the same node goes into
        // the grid of buttons and to HappensNow, along with the pictures of the sale.
        var price = Later(Panel("price", 0, 0, 118, 74, Color.Yellow, Text("", 40, 0, 0, 118, weight: 800), Later(Group("right", 0, 0, 0, 0))));
        // The stall comes after the things and so stands before them, which hides what sinks
        // behind it. The things are drawn at .6 of their size, so a hat of 500 takes 300. Eleven
        // columns of 102 with ten spaces of 8 need 1202, which just fits the 1210 of the button
        // field; a wider cell or another column needs a wider field.
        return On(Place.Market, Scene(part,
            Landscape(Place.Market, 1.5f, 0, 50),
            WithEachQuestion(asked.Select(a => Landscape(a.Where, 1.5f, 0, 50))),
            Friend("fox", -830, Pose.Point, 1, -430).FacingRight(),
            Named("Main", AsOne(asked.Select(a => Later(AsOne(AsOne(a.Thing))))).Sized(.6f).At(-480, -75)),
            // What is too dear ducks behind the table.
            Stands.Stall(Color.Purple).At(-480, -310).Sized(.25f),
            Box(325, 10, 1230, 766, 36, "#FFF6E0", "#F3DDB4"),
            Named("Buttons", Group("", 325, 10, 1210, 746, new Grid { Columns = 11, Cell = new(102, 76), Spacing = new(8, 9) }, price)),
            HappensNow([price], asked.Select(a => a.Sold))));
    }
}
