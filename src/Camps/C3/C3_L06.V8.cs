/*
 * Builds a card quiz of ten questions, each on its own flooded backdrop, and frames it with a
 * growing ship and a farewell. The asked table is the one source: a row holds the spoken line, the
 * name of the right spot, the backdrop, extra scenery and the places to touch. It is read three
 * times, for the cards, the problems and the pages, and row order alone keeps these in step, so a
 * question is added or moved as a whole row. A Part draws nothing itself and lies over a body
 * drawn by another spot of its row, so both must be moved together.
 */
namespace Kestova.Camps;

public sealed partial class C3_L06
{
    // Mei's ship sails from the garden to the sea. On every bank something is asked for, at another hour.
    public Node V8()
    {
        // Fixes the first argument of Friend and makes y required and last, so Monkey(60,
        // Pose.Sit, 1.12f, -430) stands at x 60, y -430. There is no argument for a thing in the
        // hand; the island row, where Monkey holds a banana, therefore calls Friend itself.
        static Node Monkey(float x, Pose pose, float size, float y) => Friend(TheMonkey, x, pose, size, y);
        // A part of somebody who is there already.
        static Node Part(string name, float x, float y, float width, float height) => Spot(name, x, y, width, height, AsOne());

        (string Line, string Answer, Backdrop Where, Node[] There, Node[] Spots)[] asked =
        [
            ("Elephant drinks with it.", "trunk", new(Place.Garden), [],
            [
                Spot("trunk", 0, -210, 240, 360, Friend("🐘", 330, Pose.Stand, 1.4f, -430),
                    Friend("🐘", 330, Pose.Drink, 1.4f, -430).Does(Pose.Water, .6f), Jet(102, 123, -300, -40).Appears(.7f).Sounds("fx:splash", .7f)),
                Part("tail", 700, -180, 200, 270),
                Other("sponge", PictureOf("sponge"), -330, -220, 390),
            ]),
            ("It's soft, and it's full of water. Squeeze it!", "sponge", new(Place.Mountains), [],
            [
                Spot("sponge", 260, -200, 360, 340, Pic(TheSponge, 260, -240, 330),
                    Pic(TheSponge, 260, -130, 480).Moves(260, -250, .4f, .15f).Grows(.7f, .4f, .15f),
                    Pic("splash", 260, -180, 900).Comes(.5f),
                    Friend("🐘", 260, Pose.Laugh, 1.3f, 700).Moves(260, -150, .1f, .35f).Sounds("fx:splash", .4f)),
                Spot("banana", 740, -170, 380, 500, Monkey(740, Pose.Eat, .9f, -360)),
                Other("mud", PictureOf("mud"), -230, -290, 520),
            ]),
            ("It's brown and wet. Elephant jumps into it.", "mud", new(Place.Zoo), [],
            [
                Spot("mud", 440, -290, 480, 220, Pic(Mud, 440, -290, 480),
                    Pic(Mud, 330, -290, 950),
                    Friend("🐘", 760, Pose.Jump, 1.5f, -220).Moves(330, 100, 0, .3f).Moves(330, -330, .3f, .2f).Leaves(.5f),
                    Friend(muddy, 330, Pose.Laugh, 1.8f, -390).Appears(.5f),
                    Pic("splash of mud", 330, -60, 1100).Comes(.5f).Sounds("fx:splash", .5f).Leaves(1.1f)),
                Spot("tail", -400, -130, 420, 420, Pic("monkey laughs", -400, -63, 680)), Other("sponge", PictureOf("sponge"), 0, -240, 330),
            ]),
            ("Monkey can hang from a tree with it!", "tail", new(Place.Jungle, Mood.Evening), [Branch(420, 430, 1200, Mood.Evening)],
            [
                Spot("tail", 460, 190, 240, 336, Hanging("gasps", 380, 430, 640), Swinging(Hanging("waves", 380, 430, 640))),
                Part("head", 380, -26, 230, 200),
                Other("trunk", "elephant drinks", -170, -30, 580),
                Other("banana", "🍌", 760, -210, 320),
            ]),
            ("When Duck jumps in, the water flies up! What is it?", "splash", new(Place.River, Mood.Rain), [],
            [
                Spot("splash", 330, -225, 400, 330, Pic("splash", 330, -225, 380),
                    Pic("splash", 330, -190, 560).Grows(2.1f, .1f, .3f).Moves(330, 0, .1f, .3f).Sounds("fx:splash", .1f), Pic("duck laughs", 330, 60, 520).Moves(330, 260, .1f, .3f)),
                Spot("trunk", -190, -130, 420, 420, Pic("elephant waves", -190, -79, 640)),
                Other("mud", PictureOf("mud"), 760, -300, 440),
            ]),
            ("It's yellow, and Monkey eats it.", "banana", new(Place.Island), [],
            [
                Spot("banana", 260, -230, 380, 300, Pic("🍌", 260, -230, 260), Friend(TheMonkey, 400, Pose.Hold, 1.8f, -410, "🍌").Feels(Feeling.Happy)),
                Spot("trunk", -200, -110, 380, 300, Pic("elephant sprays", -200, -40, 520)), Other("mud", PictureOf("mud"), 700, -290, 420),
            ]),
            ("It's a long, long nose!", "trunk", new(Place.Castle, Mood.Night), [],
            [
                Spot("trunk", 425, 56, 190, 280, Friend("🐘", 300, Pose.Laugh, 1.4f, -400),
                    Friend("🐘", 300, Pose.Laugh, 1.9f, -400), Pic("🎶", 640, 380, 200).Comes(.2f), Pic("🎶", 760, 180, 260).Comes(.5f), Pic("⭐", -160, 330, 190).Comes(.7f)),
                Part("ear", 86, -75, 170, 243),
                Other("tail", "black cat sits", -270, -120, 460),
                Other("splash", "splash", 760, -200, 430),
            ]),
            ("It's behind Monkey, and it's very long.", "tail", new(Place.Desert, Mood.Evening), [],
            [
                Spot("tail", 435, -153, 480, 315, AsOne(Pic("longest tail", 375, -153, 675), Monkey(60, Pose.Sit, 1.12f, -430)),
                    Pic("longest tail", 480, -60, 900), Monkey(60, Pose.Laugh, 1.5f, -430),
                    Pic("blue bird sits", 420, 170, 260).Comes(.2f), Pic("blue bird laughs", 640, 230, 260).Comes(.4f), Pic("blue bird sits", 850, 100, 260).Comes(.6f)),
                Part("head", 60, -25, 270, 300),
                Other("mud", PictureOf("mud"), -330, -300, 460),
                Other("banana", "🍌", 800, -230, 310),
            ]),
            ("It has lots of little holes. Rub, rub!", "sponge", new(Place.Cave), [],
            [
                Spot("sponge", -240, -220, 360, 320, Pic(TheSponge, -240, -240, 330),
                    Pic(TheSponge, 300, -40, 760).Wobbles(4, .1f), Pic("🐁", 200, 80, 230).Comes(.2f), Pic("🐁", 420, -10, 230).Comes(.4f), Pic("🐁", 230, -160, 230).Comes(.6f), Pic("🫧", 640, 260, 330).Comes(.3f)).Stays(),
                Other("mud", PictureOf("mud"), 250, -290, 480),
                Spot("trunk", 720, -110, 440, 440, Pic("elephant waves", 720, -61, 660)),
            ]),
            ("Pig lies in it all day. Oink, oink!", "mud", new(Place.Farm, Mood.Evening), [],
            [
                Spot("mud", 260, -280, 480, 240, Pic(Mud, 260, -290, 480),
                    Pic(Mud, 330, -290, 1000), Pic("splashed/pig laughs", 330, -20, 760), Pic("splashed/pig jumps", -60, 120, 360).Comes(.3f), Pic("splashed/pig jumps", 740, 140, 360).Comes(.5f)),
                Other("sponge", PictureOf("sponge"), -300, -240, 330),
                Other("splash", "splash", 740, -225, 380),
            ]),
        ];

        // Flattens the spots of all rows, in row order, into one list. These are the very nodes
        // that go into the pages below, not copies, so the place the quiz works with is the one on
        // the page. Names repeat across rows: trunk is the answer in the first row and again in
        // the seventh.
        Node[] spots = [.. asked.SelectMany(a => a.Spots)];
        // Cards and cardTransList both come from spots, so card number i belongs to place number
        // i. A card is known by the name of its node, and that has to equal the row's Answer
        // letter for letter: "trunk" in the first row is met by the Spot named "trunk". A misspelt
        // answer would still compile but leave a question that no card matches. Because names
        // repeat, an identifier tells which answer was given, not which row it came from.
        var part = new CardQuizPart
        {
            cards = [.. spots.Select(s => new Card { _identifier = s.Name })],
            cardTransList = spots,
            problems = [.. asked.Select(a => Ask(a.Line, a.Answer))],
        };
        // One page for each row, in the same order as problems. The flood takes the mood of the
        // row's own backdrop, so the water at the evening tree is evening water, and it is listed
        // after the extra scenery and before the spots.
        var banks = WithEachQuestion(asked.Select(a => Page(a.Where, [.. a.There, Flood(-450, 200, a.Where.Mood), .. a.Spots]))).Fill();
        // The node holds the touchable spots as well as the backdrops, so whatever is done to it
        // as a whole reaches the quiz's places too.
        banks.Name = "scenery";
        // Closing has to come before the next lines, which look up the "growing" node in what it
        // returns.
        var voyage = Closing(On(Place.Garden, Scene(part, banks)), Grows.Ship);
        // The ship waits at the lower left. Its size of 1.2 is also that of the first ship in the
        // farewell.
        voyage["growing"].Sized(1.2f).Position = new(-690, -390);
        // There is water everywhere.
        voyage["growing"]["water"].Opacity = 0;
        // In Moves the third number is the start and the fourth the length: in the zoo row
        // Elephant rises from 0 for .3, falls from .3 for .2, and leaves at .5, just as the muddy
        // one appears. In the farewell the near ship sails from 1.2 for 3.5, until 4.7, but the
        // night view appears at 3, while it is still under way. The far ship's start of 3 matches
        // that, so change these numbers together.
        return voyage
            .Ends("mei", "The ship can sail now. Goodbye, little ship!")
            .Farewell(([("🐘", "I can help the ship. Splash!"), ("mei", "Thank you, Elephant! Goodbye!")],
                Page(Place.Beach, Mood.Evening,
                    Grown(Grows.Ship, "mei", -430, -230, 1.2f).Moves(-600, -210, 1.2f, 3.5f),
                    Friend("🐘", 500, Pose.Water, 1.9f, -390),
                    Jet(190, 350, -250, 150).Appears(.6f).Sounds("fx:splash", .7f),
                    // When it is thanked for, the ship is far out already.
                    View(Place.Beach, Mood.Night, 1.25f, -100, 60,
                        Pic("🌕", 330, 190, 560),
                        Grown(Grows.Ship, "mei", 270, -170, .95f).Moves(420, -150, 3, 5),
                        Friend("🐘", -400, Pose.Wave, 2.2f, -620),
                        Friend(TheMonkey, 800, Pose.Wave, 1.2f, -480)).Appears(3))))
            .Speaks("🐘", with: "bear");
    }
}
