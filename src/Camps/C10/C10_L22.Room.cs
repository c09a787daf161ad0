/*
 * Builds one drag scene of eight rounds, each with a room, someone asking, one right thing, two
 * wrong ones and a picture of what follows. V7 lists the things by name and describes the rounds;
 * Lacks turns each description into a Lacking, and LookFirst.ThenBring joins them to a
 * TouchDragPart. Loose is applied to that result, and Spread comes last because it moves cards
 * that must already exist. Hero ties the rounds together, since both the one who asks and the
 * default goal stand at that x.
 */
namespace Kestova.Camps;

// A new home is empty. Each friend lacks one thing, the child pulls it there, and it is used at once.
public sealed partial class C10_L22
{
    /// <summary>
    /// Chair and sitter share x, so the pair shifts with one number. The sitter's y of -330 is
    /// matched to a chair at -130 with size 620; change one of these and the other has to follow.
    /// </summary>
    static Node InArmchair(string who, float x, Pose pose = Pose.Sit, float size = 1.1f) => AsOne(Pic("armchair", x, -130, 620), Friend(who, x, pose, size, -330));

    /// <summary>The word for what has just been found.</summary>
    static Node Written(string word) => Group("sign", -70, 452, 90 + word.Length * 44, 116,
        new Shape { Color = Scenic.Pastels[word.Length % 3], Radius = 34, Shadow = 10 }, Text(word, 80, 0, 0, 60 + word.Length * 44, 116, weight: 800)).Floating().Comes(.3f);

    /// <summary>
    /// Names in the first list are the keys: the thing and both others of each Lacks call have to
    /// appear there, spelled alike. The word may differ from the thing, because it is only what
    /// gets written on the sign and handed to the goal: "satisfied" is won with "box", "reason"
    /// with "old sofa". Only the curtains and painting rounds pass a wall, which puts their goal
    /// away from the friend.
    /// </summary>
    public Node V7() => Spread(LookFirst.ThenBring(new TouchDragPart(), Place.LivingRoom, [],
        [("furniture", Furniture), ("curtains", "curtains"), ("painting", Painting), ("armchair", "armchair"), ("cushion", "cushion"), ("box", "open-box"), ("sofa", Sofa), ("old sofa", OldSofa), ("rock", "🪨"), ("cactus", "🌵"), ("apple", "🍎")],
        Lacks("furniture", "furniture", ("dad sad", "Our new house is empty! Bring the furniture, please."), ("dad", "Furniture! Now it's a home."), ["apple", "cactus"],
            new(Place.LivingRoom), Friend("dad", Hero, Pose.SitOnTheGround, 1.15f).Feels(Feeling.Sad),
            Home(Pic(Sofa, -60, -60, 950), Friend("dad", -60, Pose.Sit, .92f, -330).Feels(Feeling.Happy), Pic("🪑", 660, -170, 420), Friend("🐈", 270, Pose.Sleep, .8f, -150).Meant())),
        Lacks("curtains", "curtains", ("dad worried", "The neighbours can see me! I need curtains."), ("dad", "Now I can dance in my pyjamas!"), ["armchair", "painting"],
            new(Place.Bathroom), Friend("dad", Hero, Pose.Head, .98f).Wears(Clothes.Pyjamas),
            View(Place.Bathroom, 1.1f, Mood.Day, AtWindow(230, 20, 800, 690, 30, "#8CCBFA", "#E3F6FF"), Friend("dad", -520, Pose.Dance, 1.05f).Wears(Clothes.Pyjamas)),
            // She looks in through the bare window.
            AsOne(Pane(700, 440, "#8CCBFA", "#A5E086"), Pic("🌳", -190, -50, 280).Floating(), Pic("👵🏻", 60, -60, 350).Floating(), Scenic.Box(0, -225, 780, 40, 12, "#FFFDF5", "#E2CDB0"))),
        Lacks("painting", "painting", ("pip", "There's a nail, but no picture. Hang up the painting!"), ("pip surprised", "Help! The painting is wet!"), ["cushion", "curtains"],
            new(Place.Kitchen), Friend("pip", Hero, Pose.PointUp, 1.35f),
            View(Place.Kitchen, 1.2f, Mood.Day, Pic(Painting, 130, 20, 720).Floating(), Friend("pip", -620, Pose.Jump, 1.3f, -400).Feels(Feeling.Surprised), Pic("💦", 130, -160, 360).Floating(), Friend("🐟", 240, Pose.Jump, .9f, -330)).Bare(),
            AsOne(LookFirst.Light(360), Pic("nail", 0, 170, 110).Floating())),
        Lacks("armchair", "armchair", ("grandpa tired", "My legs are tired. Where's my armchair?"), ("grandpa", "One grandpa, two arms, four legs!"), ["cactus", "old sofa"],
            new(Place.LivingRoom, Mood.Evening), Friend("grandpa", Hero, Pose.Hold, 1.05f, holds: "📰").Feels(Feeling.Tired),
            View(Place.LivingRoom, 1.3f, Mood.Evening, InArmchair("grandpa", 0, Pose.Read, .98f), Glow(560, 130, 900), Pic("lamp", 600, -140, 560), Friend("🐈", -560, Pose.Sleep, 1.1f, -400))),
        Lacks("cushion", "cushion", ("bear sad", "Ouch, this floor is hard! A cushion, please."), ("bear happy", "Thank you! My bottom is happy."), ["rock", "painting"],
            new(Place.Bedroom), Friend("bear", Hero, Pose.SitOnTheGround, 1.2f).Feels(Feeling.Sad),
            View(Place.Bedroom, 1.4f, Mood.Day, Pic("cushion", -60, -250, 540).Floating(), Friend("bear", -60, Pose.SitOnTheGround, 1.12f, -210).Feels(Feeling.Happy).Meant(), Friend("mouse", 600, Pose.Laugh, 1.2f, -420))),
        Lacks("satisfied", "box", ("mum", "The cat doesn't want a sofa. She wants the box!"), ("mum laughs", "Purr! Now she's satisfied."), ["sofa", "cushion"],
            new(Place.Room, Mood.Evening), Pic("🐈", Hero, -130, 560),
            View(Place.Room, 1.3f, Mood.Evening, Pic(Satisfied, 60, -40, 860), Friend("mum", -640, Pose.Laugh, 1.1f, -410))),
        Lacks("reason", "old sofa", ("mum", "Why do we need a new sofa? Show me the reason!"), ("dad", "Because the old one is broken. Boing!"), ["apple", "curtains"],
            new(Place.Garden), Friend("mum", Hero, Pose.Ask, 1.05f),
            Page(Place.Garden, Boing(330), Friend("mum", -560, Pose.Head, 1.05f))),
        Lacks("comfortable", "armchair", ("panda tired", "A rock isn't comfortable. What is?"), ("panda", "Aaah! So comfortable …"), ["cactus", "cushion"],
            new(Place.Meadow, Mood.Night), AsOne(Pic("🪨", Hero, -250, 420), Friend("panda", Hero, Pose.Sit, 1.05f, -330).Feels(Feeling.Tired)),
            View(Place.Meadow, 1.2f, Mood.Night, Glowing("🌕", -640, 240, 260), Pic(Comfortable, 40, -70, 820), Pic("💤", 400, 250, 230).Floating().Comes(.5f)))).Loose(-225, 1.4f));

    /// <summary>Dad sits down on the old sofa, and up he goes.</summary>
    static Node Boing(float x) => AsOne(Pic(OldSofa, x, -110, 820), Pic(Spring, x - 95, -70, 280), Friend("dad", x - 95, Pose.Jump, .5f, 30).Bobs(0, 50, .2f, .3f).Bobs(0, 50, .9f, .3f).Meant());

    /// <summary>
    /// The x of whoever asks. Lacks also centres the default goal, the glow and the oval on it, so
    /// a waiting friend placed elsewhere would no longer match the place where the thing is
    /// dropped.
    /// </summary>
    const float Hero = -620;

    /// <summary>Whoever asks gets the thing, or else it goes to a place on the wall.</summary>
    static Lacking Lacks(string word, string thing, (string, string) asks, (string, string) thanks, string[] others, Backdrop room, Node waiting, Node then, Node? wall = null)
    {
        // Without a wall the goal lies over the friend at (-620, -80); with one it moves to (230,
        // 210) and is wider than high.
        var (x, y, width, height) = wall is null ? (Hero, -80f, 560f, 660f) : (230f, 210f, 540f, 400f);
        // A wall picture needs a clear wall, so Window is added to the furnishings given to Bare.
        // The glow and oval mark the friend as the goal, and are left out when the goal is on the
        // wall.
        return new(Page(room, Landscape(new(room.Place, room.Mood), 1.2f, 0, 90)).Bare(wall is null ? Furnishing.All : Furnishing.All | Furnishing.Window),
            AsOne(wall is null ? AsOne(Glow(Hero, -40, 1300), Scenic.Oval(Hero, -375, 580, 130, "#FFF6C8A0").Edged(8, Color.White).Floating()) : null, waiting))
        {
            // The final scene hangs under the goal but is drawn in page coordinates, so its group
            // is shifted by -x and -y to cancel the goal's own place: -620 + 620 = 0 and -80 + 80
            // = 0. Without that shift, everything in it would sit off centre by the goal's
            // position.
            Asks = asks,
            Others = others,
            Answers = [new(thing, LookFirst.Goal(word, x, y, width, height, wall ?? AsOne(), Group("", -x, -y, World.Width, World.Height, then, Written(word))), thanks)],
        };
    }

    /// <summary>Large things have some room between them.</summary>
    static Node Spread(Node scene)
    {
        // Pictures without a "cards" child give null, which OfType drops. Each x is stretched by
        // 1.14 and then moved 45 to the right, while y stays: -400 becomes -411, 0 becomes 45 and
        // 400 becomes 501. The change builds on the current position, so a second call on the same
        // scene would spread the cards again.
        foreach (var thing in scene.Children.Select(picture => picture.Child("cards")).OfType<Node>().SelectMany(row => row.Children)) thing.Position = thing.Position * new Vector2(1.14f, 1) + new Vector2(45, 0);
        return scene;
    }
}
