/*
 * Plays a talk between the frog and Mouse, with one full picture for each line that is spoken. V6
 * keeps speaker, line and page together in one array and then splits it into turns and pages, so
 * both stay in the same order. The page methods lay their pieces from back to front, which is how
 * water hides legs and how Mouse comes to sit inside the hat.
 */
namespace Kestova.Camps;

// Mouse and her boat, in sunshine and in the rain.
public sealed partial class C2_L22
{
    public Node V6()
    {
        (string Who, string Line, Node Page)[] talk =
        [
            ("🐸 happy", "Hello, Mouse! Is this your boat?", UnderTheFrogsEyes()),
            ("mouse proud", "Yes, it is! And it's my hat, too.", TheCaptain()),
            ("🐸", "Are you going down the river?", DownTheRiver()),
            ("mouse effort", "Down is easy. Up is … puff!", UpTheRiver()),
            ("🐸 surprised", "Oh! It's raining! Where is your umbrella?", UnderTheUmbrella()),
            ("mouse proud", "I don't need one. I have a boat!", UnderTheHat()),
        ];
        // Six turns get seven pages: the extra one is the EndFrame. UnderTheHat is called a second
        // time for it, because the last turn already owns the node from the first call.
        return Scene(new TalkPart { talks = [.. talk.Select(said => Turn((said.Who, said.Line)))] }, [.. talk.Select(said => said.Page), Later("EndFrame", UnderTheHat())])
            .Speaks("🐸", with: "jun");
    }

    // Only his eyes are above the water.
    static Node UnderTheFrogsEyes() => OnTheRiver(Mood.Day, Color.White, 110,
        InTheHat(480, 10, 460, Friend("mouse", 0, Pose.Wave, .65f, -60)),
        Friend("🐸", -280, Pose.Stand, 2.1f, -1010).FacingRight().Looks(8, 5).Feels(Feeling.Happy),
        Stretched("scenery/sea", 0, -420, 1980, 420),
        Near("swell", -280, -230, 1200));

    /// <summary>
    /// Mouse is placed from the hat's own middle, not from the page's: her 0, -160 inside a hat at
    /// 60, -270 comes out at 60, -430.
    /// </summary>
    static Node TheCaptain() => OnTheRiver(Mood.Day, Color.White, 60,
        InTheHat(60, -270, 1100, Friend("mouse", 0, Pose.Promise, 1.6f, -160).Feels(Feeling.Proud)),
        Friend("🦆", -700, Pose.Stand, .9f, -300).FacingRight(),
        Near("reeds", 830, -60, 700));

    /// <summary>The whole river leans.</summary>
    static Node Sloping(float degrees, params IEnumerable<IPiece?> there) =>
        new Node("page") { With = { AsOne([Landscape(Place.Forest, 1.5f, 0, 260), Water(20, Color.White), Stretched("scenery/sea", 0, -560, 2400, 660), .. there]).Turned(degrees) } }.Fill();

    /// <summary>
    /// Moves names the place to arrive at, so the boat goes from -420 to -120. That path is level
    /// here, and it follows the slope only because Sloping turns everything together.
    /// </summary>
    static Node DownTheRiver() => Sloping(-13,
        InTheHat(-420, 0, 560, Friend("mouse", 0, Pose.Cheer, .8f, -70).Feels(Feeling.Laughs)).Moves(-120, 0, .2f, 2),
        Friend("🐸", 480, Pose.Swim, .9f, -290).FacingRight());

    static Node UpTheRiver() => Sloping(13,
        InTheHat(160, 0, 560, Friend("mouse", 0, Pose.Row, .8f, -70).Feels(Feeling.Effort)).Moves(100, 0, .2f, 2),
        Friend("🐸", -310, Pose.Push, 1, -270).AtIt().FacingRight());

    /// <summary>
    /// The front sea is centred on -480 and 400 high, so it covers whatever lies below -280, such
    /// as the frog's legs. It has the same tint as the water behind, or a seam would show.
    /// </summary>
    static Node UnderTheUmbrella() => View(Place.Forest, Mood.Rain, 1.3f, 0, 220,
        Water(20, "#A8B8D8"),
        Pic("☂️", -330, 230, 620),
        Friend("🐸", -330, Pose.Hold, 1.2f, -620).FacingRight().Feels(Feeling.Surprised).Looks(8),
        InTheHat(430, -130, 620, Friend("mouse", 0, Pose.Shrug, .9f, -80).Feels(Feeling.Surprised)),
        Stretched("scenery/sea", 0, -480, 1980, 400).Lit("#A8B8D8"));

    static Node UnderTheHat() => View(Place.River, Mood.Rain, 1.6f, 0, 120,
        Friend("mouse", -120, Pose.Hold, 1.4f, -560).Feels(Feeling.Proud),
        Pic("🎩", -120, 235, 700),
        Friend("🐸", 620, Pose.Laugh, 1, -420),
        Pic("tufts", -120, -400, 1100));
}
