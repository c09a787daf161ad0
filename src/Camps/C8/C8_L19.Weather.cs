/*
 * Sets three tasks about the weather: choosing one of three skies, putting a weather word into a
 * sentence, and finding the two things that Bear asks for from his balloon. In the first, a
 * weather name picks the scene, names the spot and is the answer, all at once. The second hands
 * its pairs of pages, before and after, to a sentence board. The third starts from one table of
 * questions and flattens it into a list of things, where the index ties a thing to its question,
 * to its item and to its picture in the basket. That makes the order of building matter there:
 * first the packed things, then the items, then the pictures.
 */
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// What the weather does to whoever is out in it.
public sealed partial class C8_L19
{
    // Three skies are side by side, and the right one opens over the whole stage.
    public Node V2()
    {
        // A whole scene for one weather, with what matters near x 0, because at first only a
        // narrow strip from the middle is seen. In "foggy" the veil comes after the lamp and so
        // dims it; Skip(2) then keeps the three lower banks of fog, and the face comes last, in
        // front of everything. Snow is the fallback case, so a misspelt name shows snow and raises
        // no error.
        static Node Sky(string weather) => weather switch
        {
            "foggy" => View(new(Place.Street, Mood.Rain), 1.2f, 0, 40,
                [Near("street lamp", 0, -60, 900), Near("street lamp lights", 0, -60, 900), Veil("#DDE5EDA8"), .. Fog(1500, 900).Skip(2),
                    Pic(FogHimself, 0, -190, 660).Floating().Wobbles(3, .4f).Wobbles(3, 1.6f)]),
            "lightning" => View(new(Place.Hills, Mood.Night), 1.3f, 0, 60, Pic("🌳", 130, -250, 330), Pic(Flash, -20, 90, 860).Floating().Wobbles(5, .2f).Wobbles(5, 1)),
            "thunder" => View(new(Place.Farm, Mood.Rain), 1.3f, 260, 60, Pic(Thunder, 0, 60, 660).Floating().Wobbles(7, .2f).Wobbles(7, .9f).Wobbles(7, 1.6f)),
            "tornado" => View(new(Place.Hills, Mood.Evening), 1.3f, -200, 60, Pic(Tornado, 0, 20, 820).Floating().Wobbles(8, .2f).Wobbles(8, 1).Wobbles(8, 1.8f)),
            "wind" => View(new(Place.Beach), 1.3f, 200, 60, Near("palm", 150, -90, 760).Turned(-24), Pic(Wind, -60, 210, 520).Floating(), Pic("🪁", -170, -130, 230).Floating().Turned(30)),
            // Whoever is white is hard to find there.
            _ => View(new(Place.Snow, Mood.Snow), 1.3f, 0, 60, Pic(Dyed(Goat, "#F4F8FD"), 60, -30, 640).Floating(), Oval(-40, -420, 900, 620, "#FFFFFF", "#CFE0F2"), Pic("❄️", -200, 330, 120).Floating(), Pic("❄️", 190, 410, 90).Floating()),
        };
        // The mask is 630 wide, but the view inside it keeps the full size of the world. The strip
        // thus shows the middle of the scene at its true scale, and there is more scenery on both
        // sides for when it opens. Sizing the inner group to the strip would leave nothing to open
        // onto.
        static Node Strip(string weather, float x) => Group(weather, x, 0, 630, World.Height, new Mask(), Group("view", 0, 0, World.Width, World.Height, Sky(weather)));
        // Builds one page from the right weather, its place in the row (0 to 2) and the two wrong
        // ones. All three must be names that Sky knows, or the snow scene appears under another
        // name.
        static QuestionPage Asks(string line, int at, string right, string others, string reply, Node then)
        {
            // Split at a comma and a space, so "lightning, wind" gives two names without a stray
            // blank in front of the second.
            List<string> names = [.. others.Split(", ")];
            // At 1, "lightning, wind" becomes lightning, foggy, wind. An index above 2 would
            // throw.
            names.Insert(at, right);
            // The strips are centred at -645, 0 and 645. As they are 630 wide, 15 of paper shows
            // between two of them. Spot and Strip get the same x and size and must be changed
            // together. Wrong is set before Then, and it's the same sentence on all the pages.
            return new QuestionPage(line, right, Page(Place.Paper, names.Select((name, i) => Spot(name, i * 645 - 645, 0, 630, World.Height, Strip(name, i * 645 - 645)))), reply) { Wrong = "Look at the sky again!" }.Then(then);
        }
        // Six pages, and each of the six weathers is right once, in the places middle, left, right
        // and then again middle, left, right. The pages are made inside a lambda, so they are
        // built when By calls it and not before. In the scenes that follow, order is depth: the
        // fox comes after the fog and stands clear of it, while the tree he takes for a person
        // comes before it.
        return By(new C8_L19_V2_Quiz(), () => AskOnPages(Place.Hills, "fox",
            Asks("I couldn't see. I shook hands with a tree!", 1, "foggy", "lightning, wind", "It was foggy, and the tree was polite.",
                View(new(Place.Forest), 1.3f, 0, 60, [Pic("🌳", 260, -60, 740).Wobbles(6, .3f).Wobbles(6, .9f), Pic("🎩", 260, 300, 260).Floating(), .. Fog(2200, 800).Take(2).Select(Faint), Friend("fox", -190, Pose.ShakeHands, 1.4f, -430).FacingRight()])),
            Asks("One flash, and the night was day!", 0, "lightning", "tornado, foggy", "Lightning! The chicken said good morning.",
                View(new(Place.Farm, Mood.Night), 1.3f, 200, 60, Flat("day", 0, 0, 1960, 1120, "#FFF6CFD0", 0).Leaves(1.2f), Pic(Flash, 40, 200, 600).Floating(),
                    Pic("🐓", -430, -90, 680).Bobs(0, 50, .2f).Bobs(0, 50, .9f), Friend("fox", 480, Pose.WakeUp, 1.3f, -430))),
            Asks("Boom, boom! The sky played the drums.", 2, "thunder", "snow, wind", "Thunder! And all the frogs danced.",
                View(new(Place.River, Mood.Rain), 1.3f, 0, 60, [Pic(Thunder, 0, 240, 580).Floating().Wobbles(9, .1f).Wobbles(9, .7f).Wobbles(9, 1.3f), .. SideBySide(3, 560).Select((x, i) => Friend("🐸", x, Pose.Dance, i == 1 ? .7f : 1.15f, -430))])),
            Asks("It turned and turned, and I turned, too!", 1, "tornado", "thunder, lightning", "A tornado is a wind that dances in a circle.",
                View(new(Place.Farm, Mood.Evening), 1.3f, -200, 60, Pic(Tornado, -260, 30, 960).Floating().Wobbles(8, .1f).Wobbles(8, .8f).Wobbles(8, 1.5f),
                    Friend("fox", 200, Pose.Fly, 1, -40).Turns(360, .1f, 1.8f).Meant(), Friend("🐄", 680, Pose.Stand, .9f, -420))),
            Asks("Our sandwiches flew away. Who blew so hard?", 0, "wind", "foggy, snow", "The wind blew them to the neighbours!",
                View(new(Place.Garden), 1.3f, 0, 60, Pic(Wind, -620, 150, 620).Floating().Grows(1.1f, 0, .4f), Pic("🥪", -300, 190, 210).Floating().Moves(345, 300, .2f, 1.5f),
                    Friend("rabbit", 100, Pose.Eat, 1.3f, -430, "🥪"), Friend("panda", 580, Pose.Eat, 1.3f, -430, "🥪"))),
            Asks("It was cold. The goat was white, and so was everything else.", 2, "snow", "tornado, thunder", "It snowed on her birthday.",
                View(new(Place.Mountains, Mood.Snow), 1.3f, 0, 60, Pic(Dyed(Goat, "#F4F8FD"), -180, 0, 860).Floating(), Oval(-230, -450, 1500, 500, "#FFFFFF", "#CFE0F2"),
                    Oval(520, -480, 1300, 420, "#FFFFFF", "#D8E6F5"), Pic("🎂", 440, -170, 420).Floating().Comes(.4f)))));
    }

    /// <summary>
    /// One flat sheet over the picture, at 4000 by 2400 far larger than the stage, so that no edge
    /// shows when a view is zoomed or shifted. The last two digits of the colour are its opacity:
    /// B8 is about 72 percent, and callers pass 90 (56) or 70 (44) for thinner fog. What is listed
    /// before the veil is dimmed by it, and what comes after stays bright, like the lantern beside
    /// the singing owl.
    /// </summary>
    static Node Veil(string color = "#E9EEF4B8") => Flat("fog", 0, 100, 4000, 2400, color, 0);

    // One sees what the weather did, and the right word tells how it went on.
    public Node V5()
    {
        // Fixes the scale at 1.15 and the height at -430, so that the friends keep their size from
        // the first page to the second. Those who need another size or height, such as Mouse in
        // her boat, call Friend directly.
        static Node She(string who, float x, Pose pose, Sprite? holds = null) => Friend(who, x, pose, 1.15f, -430, holds);
        // One leaf in the wind. For i from 0 to 3 the leaves start at x -900 and at heights 330,
        // 200, 70 and -60, and fly to 700, 420, then 490, 270, then 280, 120, then 70, -30. Each
        // sets off .15 after the one before it, which keeps them from flying as one block.
        static Node Leaves(int i) => Pic("🍃", -900, 330 - i * 130, 150).Floating().Moves(700 - i * 210, 420 - i * 150, i * .15f, 1.6f);
        // A round is the page before, the page after, the sentence and what is said at the end.
        // The word in square brackets must be spelled like one of the five words in the list.
        // There are eight rounds for five words: foggy, windy and snowy come twice, sunny and
        // rainy once. Where snow or water hides part of somebody, it is listed after them; move it
        // forward and Rabbit stands on the snow instead of in it.
        return SentenceBoards.OnPages(new C8_L19_V5(), Place.Island, ["foggy", "windy", "sunny", "rainy", "snowy"],
            (Page(Place.Sea, She("owl", -160, Pose.Sing), Veil(), Pill("glow", 360, -60, 560, 560, "#FFC96B80"), Pic("🏮", 360, -60, 330)),
                Page(Place.Sea, Pic("🚢", 900, -20, 760).Moves(360, -20, 0, 1.8f), Veil("#E9EEF470"), She("owl", -420, Pose.Wave)),
                "She sang so that nobody stepped on her. It was [foggy].", "It was foggy in the north, and Owl was the horn."),
            (Page(new Backdrop(Place.Sea, Mood.Rain), [She("fox", -200, Pose.Run), Pic("🧣", 400, 200, 330).Floating().Turned(24), Pic(Wind, -700, 160, 460).Floating(), .. Enumerable.Range(0, 4).Select(Leaves)]),
                Page(Place.Desert, Friend("🐪", 330, Pose.Stand, 1.3f, -430), Friend("🐵", -300, Pose.Dance, 1.2f, -430).PutsOn("🧣")),
                "His scarf was in Africa before him. It was [windy].", "It was windy at sea. Write to us, scarf!"),
            (Page(new Backdrop(Place.Hills, Mood.Snow), She("rabbit", 0, Pose.Stand), Scenic.Oval(0, -330, 1600, 860, "#FFFFFF", "#C3D8EE"), Pic("🛷", 470, -60, 330).Floating().Turned(-18), Scenic.Oval(620, -330, 900, 520, "#FFFFFF", "#CFE0F2"), Scenic.Oval(-620, -400, 900, 480, "#FFFFFF", "#CFE0F2")),
                Page(new Backdrop(Place.Hills, Mood.Snow), She("rabbit", -60, Pose.Cheer), Pill("snow", -60, -470, 900, 330, Color.White), She("panda", 560, Pose.Dig)),
                "Only her ears were above it. It was [snowy].", "It was snowy, and Rabbit was hard to find."),
            (Page(Place.Beach, Pic("🌞", 420, 250, 420).Floating().Turns(60, 0, 3), She("bear", -120, Pose.Nose).Feels(Feeling.Spicy)),
                Page(Place.Beach, Pic("🏖️", 420, -80, 700), She("bear", -200, Pose.Hold, "🧴").Feels(Feeling.Happy)),
                "He forgot his hat, and now he's pink. It was [sunny].", "It was sunny. Next time, cream!"),
            (Page(new Backdrop(Place.Street, Mood.Rain), Flat("water", 0, -330, 4000, 330, "#5CB8EA", 0), Friend("mouse", -60, Pose.Row, 1.4f, -330)),
                Page(new Backdrop(Place.SchoolYard, Mood.Rain), Flat("water", 0, -330, 4000, 330, "#5CB8EA", 0), Friend("mouse", -800, Pose.Row, 1.4f, -330).Moves(-260, -330, 0, 2), Pic("🦆", 330, -150, 300), Pic("🎒", 620, -160, 260)),
                "The street was a river, and she rowed to school. It was [rainy].", "It was rainy, and Mouse was the captain."),
            (Page(new Backdrop(Place.Meadow, Mood.Rain), [Friend("mei", -160, Pose.Fly, .85f, -230).Meant(), Pic("🪁", 330, 160, 330).Floating(), .. Enumerable.Range(0, 4).Select(Leaves)]),
                Page(Place.Street, Pic("clock-tower", 0, -230, 700), Friend("mei", 0, Pose.Cheer, .6f, 95).Feels(Feeling.Surprised).Meant(), Pic("🪁", 330, 300, 300).Floating()),
                "The kite took her for a walk. It was [windy].", "It was so windy that Mei went up in the air."),
            (Page(new Backdrop(Place.Park, Mood.Snow), She("panda", -260, Pose.Cheer), Pic("⛄", 330, -80, 640)),
                Page(new Backdrop(Place.Park, Mood.Snow), Pic("⛄", 330, -80, 640), She("rabbit", -160, Pose.Eat, "🥕"), She("panda", -620, Pose.Head).Feels(Feeling.Surprised)),
                "He built a friend with a carrot nose. It was [snowy].", "It was snowy until Rabbit ate the nose."),
            (Page(Place.Street, She("grandpa", -260, Pose.Shrug), Friend("🐕", 300, Pose.Cheer, 1.2f, -430), Veil("#E9EEF4A0")),
                Page(Place.LivingRoom, She("grandpa", -420, Pose.Drink, "☕"), Table(260, -430, 560, 230), Pic("🫖", 420, -110, 220), Friend("🐕", 160, Pose.Sit, .85f, -200).Meant()),
                "He came home with somebody else's dog. It was [foggy].", "It was foggy. The dog stayed for tea."));
    }

    // On the way back Bear is alone in the basket, and whoever lives down there holds something up to him.
    public Node V7()
    {
        // Near and far by turns. What flies holds its thing below itself.
        Vector2[] stand = [new(-70, -70), new(215, 70), new(500, -70), new(785, 70)], fly = [new(-70, 70), new(210, -190), new(490, 70), new(770, -190)];
        (string Line, Pose Pose, Feeling Feeling, Backdrop Sky, Vector2[] Places, (Sprite Who, float Up, float Size) Brings, (string Name, Sprite Picture)[] Things)[] asked =
        [
            ("Snow! Something for my hands, something for my neck.", Pose.Stand, Feeling.Scared, new(Place.Snow, Mood.Snow), stand, ("🏔️", -300, 420), [("gloves", "🧤"), ("scarf", "🧣")]),
            ("Rain! My head and my feet must stay dry.", Pose.Stand, Feeling.Surprised, new(Place.Street, Mood.Rain), stand, ("🏠", -255, 320), [("umbrella", "☂️"), ("boots", "👢")]),
            ("Sun! Something for my head, something for my eyes.", Pose.Stand, Feeling.Happy, new(Place.Sea), stand, ("🐳", -190, 300), [("hat", "👒"), ("sunglasses", "🕶️")]),
            ("It's dark! Two lights, please.", Pose.PointUp, Feeling.Worried, new(Place.Forest, Mood.Night), fly, ("🦉", 185, 220), [("torch", "🔦"), ("lantern", "🏮")]),
            ("Thunder! Who gives me a hug?", Pose.Ears, Feeling.Scared, new(Place.Farm, Mood.Rain), stand, (Cloud, -140, 340), [("sheep", "🐑"), ("teddy", "🧸")]),
            ("Wind! One flies in it, and one sails.", Pose.Run, Feeling.None, new(Place.Beach), fly, ("🐦", 185, 200), [("kite", "🪁"), ("boat", "⛵")]),
            ("Phew, it's hot! Two very cold things.", Pose.Mouth, Feeling.Spicy, new(Place.Desert), stand, ("🐪", -200, 310), [("ice cream", "🍦"), ("ice cube", "🧊")]),
            ("We're lost! Which two know the way?", Pose.Think, Feeling.Worried, new(Place.Jungle), fly, ("🦜", 185, 220), [("map", "🗺️"), ("compass", "🧭")]),
            ("I'm hungry up here. Two things to eat!", Pose.Knees, Feeling.Hungry, new(Place.Hills, Mood.Evening), fly, ("🎈", 225, 240), [("sandwich", "🥪"), ("apple", "🍎")]),
            ("When do we land? Two things that tick.", Pose.Point, Feeling.None, new(Place.River), stand, ("🦆", -195, 290), [("alarm clock", "⏰"), ("watch", "⌚")]),
            ("Grandma can't hear us. Two loud things!", Pose.Shout, Feeling.None, new(Place.Meadow), stand, ("🌳", -250, 360), [("trumpet", "🎺"), ("drum", "🥁")]),
            ("And two presents for Grandma.", Pose.Dance, Feeling.Happy, new(Place.Garden), stand, ("🌻", -225, 300), [("flowers", "💐"), ("cake", "🎂")]),
        ];
        // Shared by the item's group, its picture and the layout in the questions, so that an item
        // fills the place it is given.
        const float size = 270;
        // The balloon flies now on this side and now on that.
        static int Side(int question) => question % 2 == 0 ? -1 : 1;
        // The names of a question's things are joined with a comma, as in "gloves,scarf", so a
        // name must not hold a comma itself. The same Name is given to the item's group below,
        // which is how question and item agree. One line of thanks serves for all the questions.
        var part = new C8_L19_V7
        {
            rightAudio = Spoken("Thank you down there!"),
            problems = [.. asked.Select(a => Ask(a.Line, string.Join(',', a.Things.Select(t => t.Name))))],
        };
        // He puts on what he gets, or it sticks out of his basket until something else is asked for.
        Dictionary<string, (float X, float Y, float Size)> worn = new() { ["scarf"] = (0, -50, 300), ["hat"] = (0, 290, 360), ["sunglasses"] = (0, 130, 270), ["umbrella"] = (0, 330, 520) };
        // The things in Bear's basket, in the order of the table: 12 questions with two things
        // each give 24. From here on i / 2 is the question and i % 2 the place within the pair. A
        // question with one or three things would shift all that follow to the wrong question, and
        // with it to the wrong side.
        Node[] packed = [.. asked.SelectMany(a => a.Things).Select((thing, i) =>
        {
            // The coordinates are measured from the middle of the basket. What isn't worn goes to
            // the left (even i) or right (odd i), 380 apart at a size of 260, so two such things
            // don't touch. The boots, at index 3, go to the right.
            var (x, y, across) = worn.GetValueOrDefault(thing.Name, (i % 2 == 0 ? -190 : 190, -110, 260));
            // Question 0 has its basket at x -560, so the gloves land at -750 and the scarf at
            // -560. The boots belong to question 1, whose basket is at 560, and land at 750.
            return Later(Pic(thing.Picture, Side(i / 2) * 560 + x, y, across).Floating());
        })];
        // The same flat order as packed, since packed[i] is read while item i is being built. The
        // node under "right" carries that packed thing as what it does, which is how a right
        // choice reaches the basket. The clear shape gives the group an area of its own without
        // being seen.
        part.itemObjs = [.. asked.SelectMany(a => a.Things).Select((thing, i) => Group(thing.Name, 0, 0, size, size,
            new Shape { Color = Color.Clear },
            Named("img", Pic(thing.Picture, 0, 0, size).Floating()),
            Later("right", AsOne(new ComesAlive { Does = packed[i] })),
            WrongSign(220)))];
        // One view for each question, in the order of problems. part.itemObjs is read here, so it
        // must have been filled by now.
        part.pictures = [.. asked.Select((a, i) =>
        {
            // The places are written for a balloon on the left. For odd questions the sign of X is
            // turned, so 785 becomes -785 and the givers stay on the side away from Bear. The with
            // expression makes new vectors; stand and fly are shared by several questions and must
            // not be changed themselves.
            Vector2[] places = [.. a.Places.Select(at => at with { X = at.X * -Side(i) })];
            // The givers are sorted from high to low, so that those who stand lower, and therefore
            // nearer, are drawn over those behind. Up is measured from the thing: for those who
            // stand it is negative and puts them under what they hold up (-70 with -300 gives
            // -370), for those who fly it is positive and puts them above it. The ropes are 250 to
            // either side of Bear.
            return Later(View(a.Sky, 1.5f, 0, -160,
            [
                AsOne(new SixAtOnce { Things = part.itemObjs, Size = size, Places = places }),
                .. new[] { -250, 250 }.Select(x => Flat("rope", Side(i) * 560 + x, 260, 16, 900, "#8A5A3C", 4)),
                Friend("bear", Side(i) * 560, a.Pose, 1.2f, -300).Feels(a.Feeling).Meant(),
                .. places.OrderByDescending(at => at.Y).Select(at => Pic(a.Brings.Who, at.X, at.Y + a.Brings.Up, a.Brings.Size).Floating()),
            ]));
        })];
        // Later entries lie in front, so the items come after the pictures, and the baskets last.
        // Chunk(2) makes the pairs in question order again, and Side(i) puts the basket where Bear
        // is in picture i. Within a pair the wicker follows the two things and hides their lower
        // part, so that they seem to stick out of it.
        return On(Place.Hills, Scene(part,
            [.. part.pictures, .. part.itemObjs, WithEachQuestion(packed.Chunk(2).Select((two, i) => AsOne([.. two, Pic(Wicker, Side(i) * 560, -330, 680).Floating()])))]));
    }
}
