/*
 * Builds a ten-page quiz in which the right food turns into what is made from it and somebody eats
 * that. On each page the right thing carries its result as extra pieces, often with an Instead
 * that takes a hungry friend's place. AskOnPages has to run first, because Becomes then works on
 * the buttons it has put into the part. Becomes lifts every result out of its button, so that
 * C5_L23_V8 can hide the one and show the other.
 */
namespace Kestova.Camps;

// What is named comes, and all of it goes into Bear.
public sealed partial class C5_L23
{
    /// <summary>Stands on a low table.</summary>
    static Node Served(string name, Sprite look, float x, float size, params IEnumerable<IPiece?> does) => Spot(name, look, x, -240 + size * .45f, size, does);

    /// <summary>
    /// Its height belongs together with Served, which puts a food's middle at -240 plus .45 of its
    /// size. A food of 360 has its middle at y -78 and its lower edge at -258, and one of 470 ends
    /// at about -264, so large and small ones stand on the same board. If the table moves, that
    /// -240 must move too.
    /// </summary>
    static Node LowTable(float x, float width, Color? cloth = null) => Table(x, -440, width, 210, cloth);

    /// <summary>With every meal he is rounder.</summary>
    static Node Eats(float full, Sprite food) => Friend("bear", -620, Pose.Eat, 1.2f, Feet, food).FacingRight().Round(full).Feels(Feeling.Yummy);

    static Node Hungry(float full) => Friend("bear", -620, Pose.Beg, 1.2f, Feet).FacingRight().Round(full).Feels(Feeling.Hungry);

    public Node V8()
    {
        // Five hungry bears with fullness 0, .2, .4, .6 and .8, used from the wheat page on in
        // this order. From the second bear on, the eating one is .1 rounder than the one he
        // replaces: bears[1] has .2 and Eats gets .3.
        Node[] bears = [.. Enumerable.Range(0, 5).Select(i => Hungry(i * .2f))];
        // Kept in variables because the page and the Instead of its right answer must speak of the
        // same node.
        Node waiting = Friend("fox", -640, Pose.Beg, 1.15f, Feet).FacingRight().Feels(Feeling.Hungry), fox = Friend("fox", -640, Pose.Hold, 1.15f, Feet, "🌭").FacingRight(), wants = Friend("mouse", -640, Pose.Beg, 1.2f, Feet).FacingRight();
        var part = new C5_L23_V8 { isQuizItemsContinue = false };
        // The second text of a page names the right answer and has to equal the name of one Thing
        // or Served on it, such as "potato".
        var quiz = AskOnPages(part, Place.Farm, "pip",
            new("Let's make chips! What do we need?", "potato", View(Place.Farm, 1.3f, 0, 40, waiting, Thing("tomato", "🍅", -200, 360), Thing("milk", "🥛", 720, 360),
                Thing("potato", "🥔", 260, 430, new Instead { of = waiting }, Friend("fox", -640, Pose.Eat, 1.2f, Feet, TheChips).FacingRight().Feels(Feeling.Yummy), Pic(TheChips, 260, -200, 460)))),
            new("Let's make popcorn! What do we need?", "corn", View(Place.Kitchen, Mood.Evening, 1.4f, 0, 40, LowTable(40, 1750), Served("potato", "🥔", -580, 360), Served("carrot", "🥕", 660, 380),
                Served("corn", "🌽", 40, 470, Pic(Popcorn, 40, -30, 480), AsOne(Enumerable.Range(0, 7).Select(i => Pic("pop", 40, 60, 130).Moves(-500 + i * 180, 330 - i % 2 * 120, .1f + i * .06f, .5f)))))),
            new("Bear wants bread. What does it come from?", "wheat", View(Place.Meadow, Mood.Evening, 1.5f, 200, 40, bears[0], Thing("tulip", "🌷", -170, 380), Thing("corn", "🌽", 760, 380),
                Thing("wheat", Wheat, 300, 480, new Instead { of = bears[0] }, Eats(0, "🍞"), Pic("🍞", 300, -230, 380)))),
            new("Fox wants ketchup! What is red and round?", "tomato", View(Place.Garden, 1.3f, 0, 40, fox, Thing("pepper", "🌶️", -170, 370), Thing("orange", "🍊", 740, 360),
                Thing("tomato", "🍅", 290, 400, Pic(Ketchup, 290, -200, 460), new Instead { of = fox },
                    Friend("fox", -640, Pose.Shrug, 1.15f, Feet).Feels(Feeling.Surprised), Pic("too much ketchup", -640, -190, 280).Comes(.2f)))),
            new("Mouse wants cheese! Who gives us milk?", "cow", View(Place.Farm, 1.2f, -100, 20, wants, Thing("hen", "🐔", -170, 340), Thing("pig", "🐖", 770, 380),
                Thing("cow", "🐄", 300, 560, Pic("🐄", 300, -158, 560).Wobbles(4, .1f), new Instead { of = wants }, Friend("mouse", -640, Pose.Eat, 1.2f, Feet, "🧀").Feels(Feeling.Yummy), Pic("🧀", -330, -270, 300).Comes(.3f)))),
            new("Bear is hungry! He wants what comes from corn.", "popcorn", View(Place.Kitchen, 1.3f, 0, 40, bears[1], LowTable(300, 1270, "#7FC4A8"), Served("cheese", "🧀", -130, 350), Served("bread", "🍞", 730, 350),
                Served("popcorn", Popcorn, 300, 400, new Instead { of = bears[1] }, Eats(.3f, Popcorn)))),
            new("Now he wants what comes from wheat.", "bread", View(Place.Restaurant, Mood.Night, 1.4f, 0, 40, bears[2], LowTable(300, 1270, "#E8647C"), Served("chips", TheChips, 300, 360), Served("ketchup", Ketchup, 730, 400),
                Served("bread", "🍞", -130, 380, new Instead { of = bears[2] }, Eats(.5f, "🍞")))),
            new("It's red, and it comes from tomatoes.", "ketchup", View(Place.Park, 1.4f, 0, 40, bears[3], Thing("apple", "🍎", -150, 340), Thing("popcorn", Popcorn, 300, 360),
                Thing("ketchup", Ketchup, 740, 440, new Instead { of = bears[3] }, Eats(.7f, Ketchup)))),
            new("First it was a potato. Now it's hot and salty!", "chips", View(Place.Beach, Mood.Evening, 1.3f, 0, 40, bears[4], Thing("cheese", "🧀", 760, 340), Thing("bread", "🍞", -90, 340),
                Thing("chips", TheChips, 340, 400, new Instead { of = bears[4] }, Eats(.9f, TheChips)))),
            new("Bear is full. Now Mouse wants what comes from milk!", "cheese",
                View(Place.LivingRoom, 1.4f, 0, 40, Friend("bear", -620, Pose.SitOnTheGround, 1.25f, Feet).Round(.45f).Feels(Feeling.Content), LowTable(400, 1090, "#8FB7E8"), Served("potato", "🥔", 30, 320), Served("corn", "🌽", 770, 340),
                Served("cheese", "🧀", 400, 430, Friend("mouse", 400, Pose.Cheer, .9f, 20).Feels(Feeling.Laughs).Meant(), Pic("🧀", 400, -46, 430)))));
        // Keeps the order of btnsList, since ClickRightItem finds the result by the index of the
        // tapped item. It can't be filled earlier, as the buttons and their parents come from
        // AskOnPages.
        part.rightAnswersItems = [.. part.btnsList.Select(Becomes)];
        return WithCounter(quiz, part, View(Place.Party, 1.3f, 0, 40, Friend("pip", -690, Pose.Mouth, 1.1f, Feet).Feels(Feeling.Surprised),
            Friend("bear", -100, Pose.SitOnTheGround, 1.7f, -430).Round(.45f).Feels(Feeling.Hungry), Pic("🎂", 620, -190, 480)))
            .Ends("bear", "And now I want cake!");

        // What it turns into stands beside it, and stays when it goes. The other foods make room.
        Node Becomes(Node food)
        {
            // Takes over the food's position and size, so that the pieces moved into it keep their
            // place on the page. The Insteads cover the other buttons under the same parent, which
            // are the foods of this page and not those of other pages.
            var then = Later(Group("becomes", food.Position.X, food.Position.Y, food.Width, food.Height,
                [new Sparkling(), .. part.btnsList.Where(other => other != food && other.Parent == food.Parent).Select(other => new Instead { of = other })]));
            food.Parent!.Add(then);
            // While it hung under the food, the result would have gone away with it when
            // ClickRightItem hides the food.
            then.Add(food["found"]);
            // The result gets its own Show now, because later just the group around it is shown.
            then["found"].Show();
            return then;
        }
    }
}
