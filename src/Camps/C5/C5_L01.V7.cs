/*
 * Tells in seven pictures, each with a spoken line, how Pip is still in bed when school begins and
 * runs there in her pyjamas. V7 hands them to TalkInPictures along with the class picture from
 * AllInPyjamas, and both dress their friends through InPyjamas. The story leans on the day in V2
 * and V3, where she gets up at seven and goes to school at eight.
 */
namespace Kestova.Camps;

// School begins at eight, and so does Pip's day.
public sealed partial class C5_L01
{
    /// <summary>
    /// Owl, Rabbit and Panda are dressed here, too, whatever the parameter is called. The dressed
    /// friend is given back, so that Feels, FacingRight or Moves can follow.
    /// </summary>
    static Node InPyjamas(Node pip) => pip.Wears(Clothes.Pyjamas | Clothes.Slippers).Wears("nightcap", 0);

    /// <summary>
    /// The order carries the joke: the clocks all show eight, and the pancakes that Fox holds on
    /// the street are gone at school, where the last picture has only crumbs. While they run, the
    /// clock, Pip and Fox share the times .1 and 1.2, so nobody overtakes.
    /// </summary>
    public Node V7() => TalkInPictures(
        AllInPyjamas(),
        ("fox", "Pip! What time is it?", View(Place.Street, 1.3f, 100, 40,
            Scenic.Box(690, 60, 700, 1300, 0, "#FBE3B8", "#EFC88E"),
            Near("cottage door", 500, -90, 740),
            Near("roses", 830, -330, 420),
            Friend("🐈", -480, Pose.Sit, 1.2f, -420),
            Friend("fox", 90, Pose.Knock, 1.25f, -440).FacingRight().AtIt())),
        ("pip tired", "It's eight o'clock. Why?", View(Place.Bedroom, 1.7f, 500, 0,
            InPyjamas(Friend("pip", 340, Pose.Hold, 1.75f, -620, "clock 8:00")).Feels(Feeling.Tired),
            Friend("fox", -620, Pose.Beckon, 1.5f, -640))),
        ("fox shouts", "School begins at eight o'clock!", View(Place.Bedroom, 2, -300, 0,
            InPyjamas(Friend("pip", 640, Pose.Fall, 1.1f, -350)).Feels(Feeling.Surprised),
            Friend("fox", -260, Pose.Shout, 2.5f, -1000).FacingRight(),
            Big("💥", 330, 330, 260))),
        ("pip scared", "Oh no! I'm still in my pyjamas!", View(Place.Bedroom, 1.2f, -200, 40,
            Clocks.Big(8, -600, 60, 520).Wobbles(10, .2f),
            InPyjamas(Friend("pip", 120, Pose.Head, 1.4f, -430)).Feels(Feeling.Scared),
            Friend("mouse", 680, Pose.Laugh, 1.1f, -430))),
        ("fox", "Run! I have your breakfast.", View(Place.Street, 1.4f, -200, 40,
            Clocks.Big(8, -1300, 0, 420).Moves(-700, 0, .1f, 1.2f).Wobbles(9, .3f).Wobbles(9, 1).Wobbles(9, 1.7f),
            InPyjamas(Friend("pip", -900, Pose.Run, 1.2f, -420)).FacingRight().Moves(-160, -420, .1f, 1.2f).Feels(Feeling.Worried),
            Friend("fox", -400, Pose.Run, 1.4f, -440, "🥞").FacingRight().Moves(460, -440, .1f, 1.2f))),
        ("pip hungry", "We're here! Where is my breakfast?", View(Place.SchoolYard, 1.3f, 0, 40,
            InPyjamas(Friend("pip", -360, Pose.Ask, 1.5f, -480)).Feels(Feeling.Hungry),
            Friend("fox", 460, Pose.Shrug, 1.4f, -460).Feels(Feeling.Shy))),
        ("fox shy", "It was time for my breakfast, too.", View(Place.SchoolYard, 2, -400, 0,
            InPyjamas(Friend("pip", -620, Pose.Shoulders, 1.4f, -560)).Feels(Feeling.Angry),
            Friend("fox", 240, Pose.Hold, 2.2f, -860, "crumbs").Feels(Feeling.Shy))));

    // She isn't the only one.
    static Node AllInPyjamas() => View(Place.Classroom, 1.2f, 0, 40,
        InPyjamas(Friend("owl", -640, Pose.Wave, 1.2f, -420)),
        InPyjamas(Friend("rabbit", 700, Pose.Laugh, .95f, -400)),
        InPyjamas(Friend("panda", 330, Pose.Clap, 1, -410)),
        InPyjamas(Friend("pip", -130, Pose.Cheer, 1.25f, -450)).Feels(Feeling.Happy));
}
