/*
 * Makes the fairy-tale page of the lesson: twelve scenes, each with a key and a sentence, and then
 * eight riddles about them. V4 hands all of it to AskedPages.Of in one expression, and the riddles
 * point back to the scenes by key. Frog, Mermaid, Lips and Stairs put together the figures that a
 * plain Friend or Pic does not give, and are called only while the scenes are being built. They
 * keep no state, so the same helper can serve two scenes with different places and poses.
 */
namespace Kestova.Camps;

// Everybody in the fairy tale has a page, and magic fills the stage.
public sealed partial class C8_L08
{
    /// <summary>
    /// wears is passed by name because Friend has other optional parameters before it. There is no
    /// y here, so a frog stands at Friend's default height. Only the prince gets something to wear.
    /// </summary>
    static Node Frog(float x, Pose pose, float size = 1.1f, Sprite? wears = null) => Friend("🐾🐸", x, pose, size, wears: wears);

    /// <summary>
    /// The tail follows the girl, so it covers her legs. Its path is drawn around x 0 and then
    /// moved by At, so the text needs no numbers put in. The waist is at 105 and the fins reach 400
    /// below it, to -295. Left and right mirror each other in the path.
    /// </summary>
    static Node Mermaid(float x) => AsOne(
        Friend("mei", x, Pose.Shrug, 1.05f, -70).Floating(),
        Cut("M -135 0 Q 0 46 135 0 Q 160 200 40 280 L 150 400 L 0 360 L -150 400 L -40 280 Q -160 200 -135 0 Z", 26, "#4CC38A", "#1F8A6B").At(x, 105));

    /// <summary>
    /// It takes a finished frog and gives back the same figure with the kiss on it, so it wraps the
    /// call of Frog. The zeros are not the final place and size; those are set through .22 and .34,
    /// as with the king's crown further down.
    /// </summary>
    static Node Lips(Node frog) => frog.OnFace(Pic("💋", 0, 0, 0), .22f, .34f);

    /// <summary>Stairs that wind up around a tower and out of the picture.</summary>
    static Node Stairs(float x) => AsOne(
    [
        // It is narrower the higher it is.
        Cut("M -330 480 L 330 480 L 190 -600 L -190 -600 Z", 0, "#EDE4F7", "#B3A5CC").At(x, 0),
        .. new[] { (-60f, -232f), (70, 5), (-40, 238) }.SelectMany(at => new[] { Box(x + at.Item1, at.Item2, 96, 130, 48, "#8E7FB0", "#6F6192"), Box(x + at.Item1, at.Item2, 66, 100, 33, "#FFE58A", "#FFC95A") }),
        .. Enumerable.Range(0, 4).SelectMany(turn => Enumerable.Range(0, 8).Select(step =>
        {
            // Four runs of eight steps climb from left to right; the way back behind the tower is
            // not drawn. A step is 21 higher than the last, a run begins 235 above the one before:
            // run 0 goes from -430 to -283, run 1 begins at -195. Runs shrink by 82, from 740 to
            // 494, to follow the narrowing tower and still stick out a little. The extra 4 in a
            // step's width closes the gaps between neighbours.
            var (foot, wide) = (-430 + turn * 235 + step * 21f, 740 - turn * 82f);
            return Box(x - wide / 2 + wide * (step + .5f) / 8, foot, wide / 8 + 4, 66 - turn * 6, 4, "#E0A56C", "#A9683F");
        })),
        // Nobody sees its top.
        Pic("☁️", x - 150, 430, 430), Pic("☁️", x + 140, 450, 480),
    ]);

    /// <summary>
    /// Each scene has a key, a sentence, a page and a second page or null. The nulls are in the
    /// four scenes that no riddle asks about: princess, prince, fairy and treasure. A riddle finds
    /// its scene by the key, so a renamed key must change in both places. The replies have no key
    /// and follow the order of the riddles: the first is about the dragon, the last about the
    /// unicorn. Owl's opening line says "twelve", so it has to change with the number of scenes.
    /// </summary>
    public Node V4() => AskedPages.Of(new C8_L08_V4(), Place.Library,
        ("Once upon a time there were twelve pictures.", Page(Place.Library, Friend("owl", 0, Pose.Read, 1.4f))),
        [
            ("princess", "The princess wished for a dragon.", Page(Place.Castle, Friend("👸", -260, Pose.Beg, 1.05f), Thinks("🐉", 330, 200, 620)), null),
            ("dragon", "The dragon was small, but his cough was hot.",
                Page(Place.Castle, Friend("🐉", 240, Pose.Laugh, .7f), Friend("mouse", -330, Pose.Shoulders, 1.75f).Feels(Feeling.Scared)),
                Page(Place.Kitchen, Friend("🐉", 400, Pose.Laugh, .75f), Pic("soup", -80, -200, 330), Pic("🔥", -80, 40, 260).Comes(.2f), Friend("fox", -560, Pose.Shrug, 1.25f).Feels(Feeling.Surprised))),
            ("prince", "The prince was a frog on Mondays.", Page(Place.Castle, Plank(-520, -200, 44, 300), CalendarPage("Monday", "4", -520, 60, 460), Frog(200, Pose.Bow, 1.5f, "👑").Feels(Feeling.Proud)), null),
            ("castle", "The castle had a thousand stairs and no lift.",
                Page(Place.Hills, Stairs(200), Friend("snail", -430, Pose.PointUp, 1.4f)),
                Page(Place.Hills, Stairs(200), Friend("bear", -330, Pose.Carry, .95f, holds: "🧳").Feels(Feeling.Tired), Friend("snail", 200, Pose.Cheer, .6f, 130).Floating().Meant())),
            ("genie", "The genie lived in a very small house.",
                Page(Place.Desert, Pic(Lamp, 430, -180, 460), Smoke(235, -90, 20, -110), Genie(-80, 90, 640)),
                Page(Place.Room, Box(0, 0, 2000, 1200, 0, "#D99A2B", "#8F5A16"), Oval(0, 60, 1560, 1020, "#FFE49A", "#F0B94A"), Oval(0, -360, 1240, 330, "#C9744A", "#A5552F"), Pic("🛏️", -400, -190, 440), Pic("🛁", 400, -190, 440), Genie(0, 60, 640)).Bare()),
            ("fairy", "The fairy flew over the wood with a lamp.", View(Place.Forest, Mood.Night, 1.2f, 0, -90, Glow(230, 30, 1000), Friend("🧚", -60, Pose.Fly, 1.7f, -230), Pic("🏮", 95, -90, 260), Pic("🦉", -620, -60, 260)), null),
            ("magic lamp", "Somebody rubbed the magic lamp. Puff!",
                Page(Place.Kitchen, Friend("fox", -360, Pose.Shoulders, 1.15f).Feels(Feeling.Surprised), Pic(Lamp, 300, -190, 460), Pic("smoke", 130, 200, 460).Comes(.4f)),
                Page(Place.Bedroom, Mood.Night, Pic(Lamp, 130, -90, 680), Pic("💤", 430, 260, 260).Leaves(.8f), Friend("bear", -560, Pose.Hold, 1.1f, holds: "🧽"), Smoke(-90, 60, -130, 200).Comes(.8f), Genie(-130, 290, 400).Comes(1))),
            ("frog", "The frog wanted a kiss.",
                Page(Place.River, Frog(-330, Pose.Cheer, 1.2f), Friend("👸", 360, Pose.Think, .88f)),
                Page(Place.River, Lips(Frog(-230, Pose.Beg, 1.25f)), Pic("❤️", 60, 260, 210).Comes(.2f), Friend("👸", 400, Pose.Refuse, .88f).Feels(Feeling.Worried))),
            ("mermaid", "The mermaid looked for her socks.",
                Page(Place.UnderSea, Mermaid(-100), Pic("❓", 460, 230, 260)),
                Page(Place.UnderSea, Mermaid(-290), Pic("🐙", 430, -20, 560), Pic("🧦", 370, 260, 260).Comes(.2f))),
            ("unicorn", "The unicorn had one horn and lots of friends.",
                Page(Place.Meadow, AsOne(Herd("🦄", 9, 0, -250, 1800, 300, 120)), Friend("🦄", 0, Pose.Cheer, 1)),
                Page(Place.Party, Friend("🦄", 160, Pose.Shrug, 1.25f).Feels(Feeling.Surprised), Pic("burst-balloon", -460, 130, 360), Pic("💥", -460, 130, 460).Leaves(.5f), Pic("🦄", 560, -210, 300), Pic("🦄", 800, -210, 270))),
            ("crown", "The crown was too big for the king.",
                Page(Place.Castle, Friend("grandpa", -330, Pose.Shrug, 1.15f), Pic("👑", 330, -80, 660)),
                Page(Place.Castle, Friend("grandpa", 0, Pose.Shrug, 1.15f).OnFace(Pic("👑", 0, 0, 0), -.22f, 1.15f))),
            ("treasure", "The treasure was under a blue stone.",
                Page(Place.Hills, Oval(60, -330, 760, 170, "#5E3A24", "#3B2618"), Pic("🪙", -130, -250, 230), Pic("💎", 60, -230, 250), Pic("🪙", 240, -250, 230), Pic("🪨", 60, -90, 560).Lit("#5AA2FF").Moves(-560, -90, .2f, 1.1f), Friend("mouse", 640, Pose.Cheer, 1.1f)), null),
        ],
        ("He said \"Excuse me\" after every fire.", "dragon", "He makes the soup hot."),
        ("She has a fish's tail, so why is she looking for socks?", "mermaid", "She lives in the sea."),
        ("It was over his eyes. \"Who turned off the light?\"", "crown", "A king wears it."),
        ("He had a bed and a bath in his lamp. Who was it?", "genie", "He comes out as smoke."),
        ("Nobody wanted a room at the top.", "castle", "The king lives there."),
        ("\"Please, just a small kiss!\"", "frog", "He can jump."),
        ("Please don't clean it! Somebody is asleep in there.", "magic lamp", "It gives light."),
        ("It looks like a horse. Don't give it a balloon!", "unicorn", "Look at its head."))
        .RightReplies("Excuse me! The dragon made the soup hot.", "Look, the octopus has the mermaid's socks!", "With this crown it's always night.", "The genie's house is small, but he has a bath.",
            "The castle has no lift, and Snail was first.", "Poor frog! The princess said no.", "Bear cleaned the magic lamp. Good morning, genie!", "Pop! A unicorn's horn is very sharp.");
}
