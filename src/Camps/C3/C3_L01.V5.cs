/*
 * Builds a talk between a mouse and an owl about the moon, with a drawn page for each line and a
 * last picture after it. V5 holds speaker, words and page in one table and makes from it both the
 * turns of the talk and the pages of the scene, so they can't get out of step. The methods below
 * draw the pages, in the order in which they are told. Later children of a page lie over earlier
 * ones, which decides who stands before whom.
 */
namespace Kestova.Camps;

// Mouse looks for the moon in a bucket and in the water, and comes there on Owl's back.
public sealed partial class C3_L01
{
    /// <summary>
    /// The rocket's six dollars stand in three places that must agree: in the owl's and the mouse's
    /// lines here, on the price tag in RocketForSale, and as the rocket's price in the shop of V6.
    /// </summary>
    public Node V5()
    {
        (string Who, string Line, Node Page)[] talk =
        [
            ("mouse worried", "Owl, where is the moon?", NotInTheBucket()),
            ("owl", "It's in the sky, Mouse. Look up!", InTheWater()),
            ("mouse hungry", "I can see it! Is it a big cheese?", WithAFork()),
            ("owl laughs", "No, Mouse. You can't eat the moon!", UpTheLadder()),
            ("mouse", "Can I fly there?", OnOwlsHead()),
            ("owl", "Yes! Buy a rocket. It's six dollars.", RocketForSale()),
            ("mouse sad", "Six dollars? I have one.", OneDollar()),
            ("owl happy", "Then sit on my back. Let's fly!", OnOwlsBack()),
        ];
        var part = new TalkPart { talks = [.. talk.Select(said => Turn((said.Who, said.Line)))] };
        foreach (var turn in part.talks.Where(t => t.contentList[0].EndsWith('?'))) turn.keepPlaying = true;
        return Scene(part, [.. talk.Select(said => said.Page), Later("EndFrame", CheeseOnTheMoon())]);
    }

    /// <summary>
    /// The cloud is drawn after the moon and almost at the same spot, so it covers it while the
    /// mouse searches the bucket. The owl at x 590 needs the branch under her, whose left end lies
    /// at 260.
    /// </summary>
    static Node NotInTheBucket() => View(Place.Garden, Mood.Night, 1.5f, 300, 40,
        Glowing(Moon, -330, 330, 330),
        Near("cloud", -300, 290, 700),
        Friend("mouse", -230, Pose.Bow, 1.35f, -400).FacingRight().Feels(Feeling.Worried),
        Pic("🪣", 130, -290, 330),
        Branch(60).At(1260, 60),
        Friend("owl", 590, Pose.Sit, 1, -60).Looks(-8, 8),
        Near("roses", -800, -430, 620).Lit("#7C86D8"));

    // She fishes for what she sees there.
    static Node InTheWater() => View(Place.Hills, Mood.Night, 1.4f, -200, 160,
        Glowing(Moon, 560, 360, 280),
        Oval(330, -350, 1350, 330, "#3A63B8", "#1E3C86"),
        Stretched(Moon, 430, -300, 360, 130),
        Friend("mouse", -230, Pose.Fish, .9f, -300).FacingRight().Looks(8, 8),
        Friend("owl", -680, Pose.PointUp, 1.5f, -560).FacingRight().Looks(8, 3),
        Near("reeds", 880, -330, 460).Lit("#7C86D8"));

    /// <summary>
    /// The moon is 900 wide here, against 280 on the page before, so that it fills the sky like
    /// something to eat. The bush comes last and stands in front.
    /// </summary>
    static Node WithAFork() => View(Place.Hills, Mood.Night, 1.8f, 200, -400,
        Glowing(Moon, 330, 90, 900),
        Friend("mouse", -430, Pose.Hold, 1.5f, -560, "🍴").FacingRight().Feels(Feeling.Yummy).Looks(8, -4),
        Near("bush", 500, -500, 1000).Lit("#5C66B8"));

    // She has tried it.
    static Node UpTheLadder() => View(Place.Mountains, Mood.Night, 1.4f, 0, -100,
        Glowing(Moon, -230, 200, 560),
        Near("ladder", -250, -320, 700),
        Friend("mouse", -250, Pose.Climb, .8f, -170).Feels(Feeling.Yucky).Wobbles(4, .8f),
        Friend("owl", 500, Pose.Laugh, 1.5f, -600));

    /// <summary>
    /// Owl and mouse share x 0, and the mouse's y of -50 is where the head of an owl of size 1.6
    /// ends. Resize or move the owl and the mouse has to be set anew.
    /// </summary>
    static Node OnOwlsHead() => View(Place.Forest, Mood.Night, 1.5f, 100, 0,
        Friend("owl", 0, Pose.Stand, 1.6f, -760).Looks(0, -8),
        Friend("mouse", 0, Pose.Fly, .75f, -50).Feels(Feeling.Effort),
        Near("bough", -720, 330, 900).Lit("#7C86D8"),
        Near("bough", 760, 330, 900).Mirrored().Lit("#7C86D8"));

    // The shop is the only light in the street.
    static Node RocketForSale() => View(Place.Street, Mood.Night, 1.7f, -200, 0,
        Box(60, 60, 980, 900, 50, "#7A4A5E", "#553449"),
        Box(60, 30, 840, 700, 40, "#FFF0C0", "#F7B965"),
        Pic("soft light", 60, 60, 1100),
        Upright(20, 20, 600),
        PriceTag("$6", 300, -170, 150),
        Plank(60, -340, 980, 70),
        AsOne(Awning(60, 440, 1040, 9, Color.Red)),
        Friend("mouse", -620, Pose.Head, 1.05f, -420).Feels(Feeling.Surprised).Looks(8, -4),
        Friend("owl", 740, Pose.Point, 1.3f, -520).Looks(-8));

    // Nothing else is in her purse but a moth.
    static Node OneDollar() => View(Place.Street, Mood.Night, 2, 500, 100,
        Friend("mouse", -150, Pose.Hold, 1.5f, -470, Dollar).Feels(Feeling.Sad),
        Pic("👛", 560, -270, 380),
        Friend("🦋", 560, Pose.Fly, .5f, 0).Moves(760, 300, .6f, 2));

    /// <summary>
    /// Both ride in one group, so a single move from .2 to 2.7 carries them 130 to the right and 90
    /// up, without pulling them apart. The mouse is drawn before the owl and so sits behind her
    /// near side; the clouds come after the group and pass in front of it.
    /// </summary>
    static Node OnOwlsBack() => View(Place.Night, 2, 0, -500,
        Glowing(Moon, 500, 170, 700),
        Group("flight", -190, -190, 0, 0,
            Friend("mouse", -340, Pose.Cheer, 1, 40).Floating().Feels(Feeling.Happy).Looks(8, 0),
            Friend("owl", -230, Pose.Crawl, 1.4f, -250).FacingRight().Feels(Feeling.Happy).Looks(8, 4).Turned(8)).Moves(-60, -100, .2f, 2.5f),
        Near("cloud", -300, -350, 860).Lit("#8F9BE6"),
        Near("cloud", -720, -400, 900).Lit("#8F9BE6"),
        Near("long cloud", 690, -450, 900).Lit("#8F9BE6"));

    // She has brought her own.
    static Node CheeseOnTheMoon() => View(Place.Space, 1.2f, 0, 60,
        Pic("🌍", 560, 300, 330),
        Friend("mouse", -200, Pose.Eat, 1.4f, -420, "🧀").Feels(Feeling.Yummy),
        Friend("owl", 420, Pose.SitOnTheGround, 1.2f, -400).Feels(Feeling.Laughs));
}
