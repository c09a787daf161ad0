/*
 * Builds a quiz in which somebody names a need, three labelled things stand ready, and the right
 * one is then seen in use. Wants turns each row into a Wanted, which carries a QuestionPage and
 * the two voices that the page has no room for. AskOnPages makes the scene from the pages alone,
 * and afterwards V7 writes the voices into its questions and cards by position. Labelled and
 * Written draw the words under the things and over the outcome; InArmchair, Written and Boing also
 * serve other activities of the class.
 */
namespace Kestova.Camps;

// A new home is empty. Each friend needs one of three things, and uses it as soon as it is found.
public sealed partial class C10_L22
{
    /// <summary>
    /// Armchair and friend share x, and the friend comes second so that it is drawn over the seat.
    /// AsOne makes them a single node, which callers can size or move together, as V2 does with the
    /// bear.
    /// </summary>
    static Node InArmchair(string who, float x, Pose pose = Pose.Sit, float size = 1.1f) => AsOne(Pic(Armchair, x, -130, 620), Friend(who, x, pose, size, -330));

    /// <summary>The word for what has just been found.</summary>
    static Node Written(string word) => Group("sign", -70, 452, 90 + word.Length * 44, 116,
        new Shape { Color = Pastels[word.Length % 3], Radius = 34, Shadow = 10 }, Text(word, 80, 0, 0, 60 + word.Length * 44, 116, weight: 800)).Comes(.3f);

    public Node V7()
    {
        // In each row the first word is the one on the sign at the end, and the second is the
        // thing to be touched. They differ where the word can't be stood in a room: "satisfied" is
        // answered with "box" and "reason" with "old sofa". A paper of null leaves out the walls,
        // which the garden and the meadow need because they are outdoors.
        Wanted[] asked =
        [
            Wants("furniture", "furniture", ("dad sad", "Our new house is empty! We need something to sit on."), ("dad", "Furniture! Now it's a home."), ["painting", "curtains"],
                new(Place.LivingRoom), Lilac, Friend("dad", Hero, Pose.SitOnTheGround, 1.08f).Feels(Feeling.Sad),
                Home(Pic(Sofa, -60, -60, 950), Friend("dad", -220, Pose.Sit, .92f, -330).Feels(Feeling.Happy), Friend("mum", 110, Pose.Sit, .9f, -330).Feels(Feeling.Happy), Pic("🪑", 660, -170, 420))),
            Wants("curtains", "curtains", ("dad worried", "The neighbours can see me! What do I need?"), ("dad", "Now I can dance in my pyjamas!"), ["armchair", "painting"],
                new(Place.Bathroom), Sky, Friend("dad", Hero, Pose.Head, .98f),
                View(Place.Bathroom, Mood.Day, 1.1f, AtWindow(230, 20, 800, 690, 30, "#8CCBFA", "#E3F6FF"), Friend("dad", -520, Pose.Dance, 1.05f).Wears(Clothes.Pyjamas))),
            Wants("painting", "painting", ("pip", "What can hang on this nail? An artist made it."), ("pip surprised", "Help! The painting is wet!"), ["clock", "mirror"],
                new(Place.Kitchen), Green,
                // The wall is lighter where one has hung.
                AsOne(Box(170, 330, 460, 330, 8, "#FFFFFFB0", "#FFFFFFB0").Edged(5, "#A58B6A50"), Pic("nail", 170, 400, 180), Friend("pip", Hero, Pose.PointUp, 1.35f)),
                View(Place.Kitchen, Mood.Day, 1.2f, Pic(Painting, 130, 20, 720), Friend("pip", -620, Pose.Jump, 1.3f, -400).Feels(Feeling.Surprised), Pic("💦", 130, -160, 360), Friend("🐟", 240, Pose.Jump, .9f, -330)).Bare()),
            Wants("armchair", "armchair", ("grandpa tired", "My legs are tired. I need a chair with two arms."), ("grandpa", "One grandpa, two arms, four legs!"), ["cushion", "old sofa"],
                new(Place.LivingRoom, Mood.Evening), Peach, Friend("grandpa", Hero, Pose.Hold, 1.05f, holds: "📰").Feels(Feeling.Tired),
                View(Place.LivingRoom, Mood.Evening, 1.3f, InArmchair("grandpa", 0, Pose.Read, .98f), Glow(560, 130, 900), Pic("lamp", 600, -140, 560), Friend("🐕", -580, Pose.Hold, 1.2f, -400, "slippers"))),
            Wants("cushion", "cushion", ("bear sad", "Ouch, this floor is hard! I need something small and soft."), ("bear happy", "Thank you! My bottom is happy."), ["armchair", "painting"],
                new(Place.Bedroom), Rose, Friend("bear", Hero, Pose.SitOnTheGround, 1.1f).Feels(Feeling.Sad),
                View(Place.Bedroom, Mood.Day, 1.4f, Pic(Cushion, -60, -250, 540).Floating(), Friend("bear", -60, Pose.SitOnTheGround, 1.12f, -210).Feels(Feeling.Happy).Meant(), Friend("mouse", 600, Pose.Laugh, 1.2f, -420))),
            Wants("satisfied", "box", ("mum", "Our cat is funny. She wants what the sofa came in!"), ("mum laughs", "Purr! Now she's satisfied."), ["sofa", "cushion"],
                new(Place.Room, Mood.Evening), Lilac, Pic("🐈", Hero, -230, 340),
                View(Place.Room, Mood.Evening, 1.3f, Pic(Satisfied, 60, -40, 860), Friend("mum", -640, Pose.Laugh, 1.1f, -410))),
            Wants("reason", "old sofa", ("mum", "Why do we need a new sofa? Show me the reason!"), ("dad", "Because the old one is broken. Boing!"), ["armchair", "curtains"],
                new(Place.Garden), null, Friend("mum", Hero, Pose.Ask, 1.05f),
                View(Place.Garden, Mood.Day, 1.2f, Boing(330), Friend("mum", -560, Pose.Head, 1.05f, -400))),
            Wants("comfortable", "armchair", ("panda tired", "A rock isn't comfortable. What is?"), ("panda", "Aaah! So comfortable …"), ["old sofa", "bike"],
                new(Place.Meadow, Mood.Night), null, AsOne(Pic("🪨", Hero - 150, -250, 380), Friend("panda", Hero + 60, Pose.Shrug, 1.05f)),
                View(Place.Meadow, Mood.Night, 1.2f, Glowing("🌕", -640, 240, 260), Pic(Comfortable, 40, -70, 820), Pic("💤", 400, 250, 230).Comes(.5f))),
        ];
        // The scene is built from the pages only, so at this point the voices in Wanted haven't
        // been used yet.
        var scene = AskOnPages(Place.LivingRoom, "dad", [.. asked.Select(a => a.Page)]);
        // The part is fetched from the finished scene because its problems and cards are filled in
        // below. They are matched with asked by index, so nothing may reorder them in between. Zip
        // stops at the shortest list without an error.
        var part = scene.Get<CardQuizPart>()!;
        // Each friend has a voice of their own.
        foreach (var (question, card, (asks, thanks, page)) in part.problems.Zip(part.cards, asked))
            (question._questionAudio, card._rightdescription, card._rightaudio) = (Spoken(page.Line, asks), thanks.Line, Spoken(thanks.Line, thanks.Who));
        return scene;
    }

    /// <summary>Dad sits down on the old sofa, and up he goes.</summary>
    static Node Boing(float x) => AsOne(Pic(OldSofa, x, -110, 820), Pic(Spring, x - 95, -70, 280), Friend("dad", x - 95, Pose.Jump, .5f, 30).Bobs(0, 50, .2f, .3f).Bobs(0, 50, .9f, .3f).Meant());

    /// <summary>
    /// Where the one in need stands. The left edge of the first thing is at -350, so this place
    /// stays clear of the things.
    /// </summary>
    const float Hero = -660;

    /// <summary>
    /// Asks and the Who in Thanks are voices, mood included. The reply is kept here and not in the
    /// page, since its text and its speaker are set together in V7.
    /// </summary>
    sealed record Wanted(string Asks, (string Who, string Line) Thanks, QuestionPage Page);

    /// <summary>Somebody needs one of three things, which stand there with their words. Then it is used.</summary>
    static Wanted Wants(string word, string thing, (string Who, string Line) asks, (string Who, string Line) thanks, string[] others, Backdrop room, Color? paper, Node waiting, Node then) =>
        new(asks.Who, thanks, new QuestionPage(asks.Line, thing, View(room, 1.2f, 0, 90, [paper is { } walls ? Walls(walls) : null, waiting, .. Among(thing, NextQuestion(), others).Select(Labelled)]).Bare()).Then(AsOne(then, Written(word))));

    /// <summary>
    /// Place counts from 0 to 2, the answer and two others. It chooses both the position and the
    /// colour of the label.
    /// </summary>
    static Node Labelled(string thing, int place)
    {
        // Gives -135, 295 and 725. The step of 430 equals the width of the Spot below, so the
        // touch areas meet at 80 and 510 without overlapping.
        var x = -135 + place * 430;
        // Maps the word to a picture name and a size, since the two often differ: "box" is drawn
        // with "open-box". In this quiz "furniture" is the word that reaches the last arm, where
        // the word itself names the picture.
        var (picture, size) = thing switch
        {
            "bike" => ("🚲", 440),
            "box" => ("open-box", 450),
            "clock" => ("🕰️", 420),
            "mirror" => ("🪞", 460),
            "painting" => (Painting, 440),
            "old sofa" => (OldSofa, 500),
            "sofa" => (Sofa, 500),
            "armchair" => (Armchair, 430),
            "curtains" => (Curtains, 440),
            "cushion" => (Cushion, 380),
            _ => (thing, 440),
        };
        // The height size / 2 - 310 puts the lower edge of each picture at -310 whatever its size:
        // 500 gives a centre of -60 and 380 one of -120. So big and small things stand on one
        // line, just above their labels.
        return Spot(thing, x, -130, 430, 540, AsOne(Pic(picture, x, size / 2 - 310, size),
            Group("word", x, -350, 390, 100, new Shape { Color = Pastels[place], Radius = 34, Shadow = 10 }, Text(thing, 66, 0, 0, 370, 100, weight: 800))));
    }
}
