/*
 * Builds five parts of a test: painting shapes, carrying things to their places, yes-or-no
 * questions, finding who speaks, and touching things by size. The content stands in small tables,
 * here or in the shared field shapes, whose rows become both the spoken lines and the nodes.
 * Lines, nodes and answers are matched by index or by name, so a change to one list has to be
 * carried into the others. Where nodes report taps, the test part is created first, then its
 * nodes, and each node gets a call that carries its index. Each method closes with Opens, which
 * adds the opening scene.
 */
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Grandma is there, the friends come, and it gets dark.
public sealed partial class C4_L25
{
    // Each shape gets a face with its colour.
    static Node Painting()
    {
        // The place of a colour in this list is its number for the whole method: blue, green, red
        // and purple from shapes become the answers 4, 3, 0 and 5. A colour that is missing here
        // would give -1, which belongs to no pot.
        string[] pots = ["red", "orange", "yellow", "green", "blue", "purple"];
        var part = new TestColorPalette
        {
            colorAnswers = [.. shapes.Select(k => Array.IndexOf(pots, k.Colour))],
            brushTrans = Brush(pots),
            wrongSignTrans = WrongSign(200),
            correctDelay = 1.8f,
        };
        // The items can only be made once part exists, because each one calls back into it. They
        // keep the order of shapes, so item i, answer i and line i belong together.
        part.itemsTrans = [.. PaleThings([.. shapes.Select(k => (k.Shape, (Sprite)$"{k.Colour} {k.Shape}"))]).Select((thing, i) => thing.Calls(part.ClickItem, i))];
        // The face goes into the child named "right" and not into the pale one, so it belongs to
        // the painted shape. Both pupils sit 3 to the right of the middle of their eyes (-31
        // against -34, 37 against 34), which makes the shape look sideways.
        foreach (var thing in part.itemsTrans) thing["right"].With(
            Oval(-34, 6, 30, 40, Color.White),
            Oval(34, 6, 30, 40, Color.White),
            Oval(-31, 2, 15, 22, "#3B2F5C"),
            Oval(37, 2, 15, 22, "#3B2F5C"),
            Stroke("M -28 36 Q 0 66 28 36", 10, Color.White));
        // The pot's index goes to ClickColor, and it has to count in the same order as
        // colorAnswers, so both come from pots.
        part.colorPaletteTrans = Group("palette", 0, 0, World.Width, World.Height, Pots(pots).Select((pot, i) => pot.Calls(part.ClickColor, i)));
        return Asked(part, [.. shapes.Select(k => $"I want {(k.Shape == "oval" ? "a red oval" : $"a {k.Colour} {k.Shape}")}. Paint it!")],
            [new Backdrop(Place.Park), Friend("pip", -780, Pose.Point, 1, -400), .. part.itemsTrans, part.colorPaletteTrans, part.wrongSignTrans, part.brushTrans])
            .Opens(("pip happy", "Let's paint a picture for Grandma. First take a colour!", Page(Place.Park,
                Friend("pip", -330, Pose.Paint, 1.4f, -430),
                Friend(Sheep, 430, Pose.Laugh, 1.3f, -400))));
    }

    static Node CleanUp()
    {
        // Heights are written from this ground line; the broom's house, for example, stands at -90
        // + 215 = 125. Moving the ground moves the places, the drop areas and what happens there
        // together.
        const float ground = -90;
        (string Line, string Name, Sprite Thing, float X, float Y, float Size, Sprite Place, Node Happens)[] things =
        [
            ("It's going to rain! Put the broom in the house.", "broom", "🧹", -650, ground + 215, 520, "🏠", Friend("mouse", -650, Pose.Sweep, .7f, ground - 30)),
            ("Put the books in the schoolbag.", "books", "📚", 700, ground + 150, 370, "🎒", Pic("📚", 700, ground + 330, 190).Floating().Bobs(0, 40, .1f)),
            ("Put the leaves in the wheelbarrow.", "leaves", "🍂", -180, ground + 140, 380, "wheelbarrow", Pic("🍂", -170, ground + 230, 230).Floating().Bobs(0, 60, .1f)),
            ("Put the socks in the drawer.", "socks", "🧦", 260, ground + 155, 390, "drawer", Pic("full drawer", 260, ground + 155, 390).Floating().Wobbles(5, .1f)),
        ];
        // Each row is used twice: once to draw the place and once for the drop area around the
        // same X and Y. The areas are 400 wide and the nearest places are 440 apart (-180 and
        // 260), so no two areas overlap.
        return new TestDropPart().Brings(Place.Meadow,
                [Landscape(new(Place.Meadow), 1.3f, 0, 170), .. things.Select(t => Pic(t.Place, t.X, t.Y, t.Size).Floating())],
                [.. things.Select(t => new Bring(t.Line, t.Name, t.Thing, (t.X, t.Y, 400, 440), t.Happens))])
            .Opens(("pip surprised", "Grandma is coming! Let's clean up.", Page(Place.Garden,
                Friend("pip", -360, Pose.Head, 1.4f, -430),
                Friend(Sheep, 260, Pose.Jump, 1.2f, -400),
                Pic("🍂", 680, -260, 330))));
    }

    static Node Busy()
    {
        // Up by 200 and back: the second move starts at .6, after the first has ended at .1 + .4 =
        // .5. Starting it earlier would make the two overlap.
        static Node Pan() => Pic("🥞", 250, 60, 280).Moves(250, 260, .1f, .4f).Moves(250, 60, .6f, .4f);
        // The bear is kept in a variable because the same node is needed twice: on its page, and
        // in Instead, which has to point at that very node to put the laughing bear in its place.
        var (bear, mei) = (Friend("bear", -260, Pose.Laugh, 1.4f, -430), Friend("mei", -300, Pose.Sing, 1.4f, -430));
        // Each row holds the statement, whether it is true, the reply and the page. For a false
        // one the reply names what is really going on. In the bathroom the fox stands in the list
        // between the bath and its front, which share place and size, so that he sits inside it.
        return TestYesNo(
                ("He is cooking.", true, "Look! He is cooking.", Page(Place.Kitchen,
                    Friend("dad", -260, Pose.Cook, 1.15f, -430),
                    LeadsTo(Pan()))),
                ("She is sleeping.", false, "No, she is typing.", Page(Place.LivingRoom,
                    Friend("mouse", -260, Pose.Type, 1.8f, -430),
                    LeadsTo(Pic("✉️", 130, 130, 230).Moves(400, 300, .1f, .8f)))),
                ("He is having a bath.", true, "Look! He is in the bath.", Page(Place.Bathroom,
                    Pic("scenery/long bath", -230, -190, 1150),
                    Friend("fox", -260, Pose.Wave, 1.2f, -270).Floating(),
                    Pic("scenery/long bath front", -230, -190, 1150),
                    LeadsTo(Pic("🫧", -620, 200, 300).Comes(.1f), Pic("🦆", 150, 70, 230).Floating().Comes(.3f)))),
                ("He is crying.", false, "No, he is laughing.", Page(Place.Park,
                    bear,
                    LeadsTo(new Instead { of = bear }, Friend("bear", -260, Pose.Fall, 1.3f, -430).Feels(Feeling.Laughs)))),
                ("She is singing.", true, "Listen! She is singing.", Page(Place.Theatre,
                    mei,
                    LeadsTo(Friend(Sheep, 230, Pose.Laugh, 1.2f, -400).Comes(.1f), Pic("🎶", 60, 260, 260).Comes(.3f)))))
            .Opens(("grandma happy", "Hello, Pip! What are your friends doing? Yes or no?", Page(Place.Garden,
                Friend("grandma", -360, Pose.Wave, 1.15f, -430),
                Friend("pip", 160, Pose.Cheer, 1.3f, -430),
                Friend(Sheep, 650, Pose.Sit, 1.1f, -400))));
    }

    // All of them stand on the stage for a photo. Whoever is found gets what helps.
    static Node Voices()
    {
        // The top of the stage box: its middle is at steps - 230 and it is 460 high, so its upper
        // edge comes out at steps again. The back row stands on it.
        const float steps = -40;
        (string Name, string Who, string Line, float X, bool IsBehind, Feeling Feels, Pose Pose, Sprite? Sign, Pose Then, Sprite? Gets)[] friends =
        [
            ("headache", "owl", "I have a headache. Please be quiet!", -480, true, Feeling.Sick, Pose.Head, "💢", Pose.Hush, null),
            ("thirsty", "fox", "I'm thirsty. Do you have some water?", 240, false, Feeling.Hungry, Pose.Hold, "🥤", Pose.Drink, "🥛"),
            ("cold", "panda", "Achoo! I have a cold.", 0, true, Feeling.None, Pose.Sneeze, "🧻", Pose.Cheer, null),
            ("excited", "pip", "Hooray! I'm so excited!", -240, false, Feeling.Happy, Pose.Cheer, "🎉", Pose.Jump, null),
            ("bored", "bear", "There is nothing to do. I'm bored.", 720, false, Feeling.Bored, Pose.Stand, "🥱", Pose.Catch, null),
            ("worried", "rabbit", "", 480, true, Feeling.Worried, Pose.Think, null, Pose.Stand, null),
            ("fever", "mouse", "", -720, false, Feeling.Sick, Pose.Stand, "🌡️", Pose.Stand, null),
        ];
        // False sorts before true, so the back row comes first in the list and the front row after
        // it. The sort makes a new sequence and leaves friends as it was, so the first five rows
        // are still the questions. The rabbit and the mouse have no line and are there only as
        // wrong choices; a new friend who speaks has to stand among the first five, or both slices
        // must grow.
        return new TestOneTapPart().LooksFor(Place.Theatre,
                [Landscape(new(Place.Theatre), 1.15f, 0, 40), Box(0, steps - 230, 1560, 460, 30, "#F2BE8C", "#D9975F")],
                [.. friends.OrderBy(f => !f.IsBehind).Select(f =>
                {
                    // The back row stands 20 below the edge of the box and is a little smaller
                    // than the front row.
                    var (y, size) = f.IsBehind ? (steps - 20, .76f) : (-395, .86f);
                    // The sign's height grows with the friend's size: in the back row it hangs 350
                    // * .76 / .8 = 332.5 above the feet. A friend without a sign gets an empty
                    // node, so the callers need no check for null.
                    Node Sign() => f.Sign is null ? AsOne() : Pic(f.Sign, f.X + 145, y + 350 * size / .8f, 140).Floating();
                    // Friend and sign are built anew for each state, since the found friend has
                    // another pose and may hold something, while the sign wobbles.
                    return Playing(f.Name, f.X, y + 200, 330, 400,
                        AsOne(Friend(f.Who, f.X, f.Pose, size, y).Floating().Feels(f.Feels), Sign()),
                        Friend(f.Who, f.X, f.Then, size, y, f.Gets).Floating(),
                        Sign().Wobbles(12, .1f));
                })],
                [.. friends[..5].Select(f => (f.Line, f.Name))])
            .AskedBy([.. friends[..5].Select(f => f.Who)])
            .Opens(("grandma happy", "All your friends are here! Listen: who says that?", Page(Place.Theatre,
                Friend("grandma", -330, Pose.Listen, 1.15f, -430),
                Friend(Sheep, 330, Pose.Stand, 1.3f, -400))));
    }

    // Stars are in the sky, mice on the ground.
    static Node Sizes()
    {
        (string Line, Sprite Picture, float Size, int Count)[] kinds =
        [
            ("Touch the tiny stars.", "⭐", 90, 4),
            ("Now touch the big stars.", "⭐", 260, 3),
            ("Touch the tiny mice.", "🐁", .3f, 3),
            ("And now the big mice!", "🐁", 1, 2),
        ];
        // These counts have to agree with how often each kind's number stands in sky and ground
        // below: 4, 3, 3 and 2.
        var part = new TestCountPart { m_Counts = [.. kinds.Select(k => k.Count)], correctDelay = 1.8f };
        // The numbers are indexes into kinds, and so also the number of the question that asks for
        // them. Tiny and big are mixed, so that the place doesn't give the answer away.
        int[] sky = [0, 1, 0, 0, 1, 0, 1], ground = [2, 3, 2, 3, 2];
        part.CardList =
        [
            .. sky.Select((kind, i) =>
            {
                var (x, y, size) = ((i - 3) * 262, i % 2 == 0 ? 130 : 250, kinds[kind].Size);
                // The spot is 240 wide whatever the star's size, so a tiny star of 90 is still
                // easy to hit. The sparkle comes at the star's upper right corner.
                return Spot($"{kind}", x, y, 240, 250, Pic("⭐", x, y, size), Pic("⭐", x, y, size).Turns(72, .05f, .6f), Pic("✨", x + size / 2, y + size / 2, 110).Comes(.1f));
            }),
            .. ground.Select((kind, i) =>
            {
                // For the mice Size is a scale for Friend, not a width as it is for the stars,
                // hence .3 and 1 instead of 90 and 260.
                var (x, size) = ((i - 2) * 370, kinds[kind].Size);
                return Spot($"{kind}", x, -250, 330, 300, Friend("🐁", x, Pose.Stand, size, -370), Friend("🐁", x, Pose.Cheer, size, -370).Bobs(0, 60, .1f).Bobs(0, 60, .8f));
            }),
        ];
        // The index runs through the whole list, stars 0 to 6 and mice 7 to 11, so the calls are
        // attached only when both groups are in it.
        foreach (var (i, card) in part.CardList.Index()) card.Calls(part.OnCardClick, i);
        return Asked(part, [.. kinds.Select(k => k.Line)], [Landscape(new(Place.Meadow, Mood.Night), 1.2f, 0, 20), .. part.CardList])
            .Opens(("pip tired", "It's dark. Some things are big, and some are tiny. Find them all!", Page(new Backdrop(Place.Meadow, Mood.Night),
                Friend("pip", -430, Pose.PointUp, 1.3f, -430).Feels(Feeling.Tired),
                Friend("grandma", 30, Pose.Stand, 1.15f, -430),
                Friend(Sheep, 560, Pose.Sleep, 1.2f, -400))));
    }
}
