/*
 * Asks ten riddles about who is awake at night, while Fox sleeps at the left edge of each picture.
 * V8 builds a page for each riddle, with three choices made by Awake, and the name given to Awake
 * is what the answer of the page has to match. The right choice also carries what happens when it
 * is found, while the others are given nothing and fall back on their own figure. Where Fox
 * himself is moved or changed, his sleeping node is taken away and another figure put in its
 * place. After the last page comes the picture of the singing tree.
 */
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Everybody in the forest is awake, and does something with Fox. He sleeps on.
public sealed partial class C3_L12
{
    /// <summary>
    /// Makes a new Fox at each call, with the same place and size, so that one Fox can take the
    /// place of another without a jump.
    /// </summary>
    static Node Sleeper() => Friend("fox", -640, Pose.Sleep, .78f, -400, wears: "nightcap");

    /// <summary>
    /// The path starts at 0 and is 560 long, so taking away 280 makes x its middle: Twig(300, 410)
    /// reaches from 20 to 580.
    /// </summary>
    static Node Twig(float x, float y) => Stroke("M 0 0 C 160 -30 360 20 560 -10", 40, "#6E5A8A", "#43386A").At(x - 280, y);

    /// <summary>Somebody of the night, and what happens then. The bat hangs from a branch.</summary>
    static Node Awake(string who, float x, float size, params IEnumerable<IPiece?> does)
    {
        // The middle of the area that can be tapped. Moon, dream and bat hang at fixed heights;
        // the others stand on -400, and their middle rises with their size: at 1.3 it is -400 +
        // 325 = -75.
        var y = who switch { "moon" => 220f, "dream" => 120, "bat" => 210, _ => -400 + size * 250 };
        // A function and not a variable, because the figure may be needed twice, as the look
        // before and after the tap, and each needs a node of its own. A name without a case is
        // taken as the picture itself, as with the cup and the book on the page of the dream.
        Node There() => who switch
        {
            "owl" => Friend("🦉", x, Pose.Stand, size, -400),
            "hedgehog" => AsOne(Friend("🦔", x, Pose.Stand, size, -400), Pic("🍂", x + 130 * size, -320, 330 * size).Lit("#B9A0C0").Floating()),
            "bat" => AsOne(Twig(x, 410), UpsideDown("🦇", x, 400, Pose.Stand, size * .8f)),
            "moon" => Pic("🌕", x, y, 420 * size).Floating(),
            "dream" => Pic("cake in a cloud", x, y, 500 * size).Floating(),
            _ => Pic(who, x, -400 + 190 * size, 430 * size),
        };
        // The name of the spot is the answer it stands for. If nothing is said to happen, a second
        // copy of the figure takes the place of the first, so it doesn't vanish when it is tapped.
        return Spot(who, x, y, 420 * size, 440 * size, There(), does.Any() ? does : [There()]);
    }

    public Node V8()
    {
        const string line = "Shh! Who is awake? Listen, and tap.";
        // The foxes are made before the pages, because a page needs the same node twice: once in
        // the picture and once in Instead, which names the one to be taken away. The index is that
        // of the page, counted from 0, and no two pages share a fox.
        Node[] fox = [.. Enumerable.Range(0, 10).Select(_ => Sleeper())];
        // Each of the five answers comes twice, in the order owl, bat, hedgehog, moon, dream, and
        // is always one of the three on its page. Instead stands before the figure that takes over
        // from Fox, as in the jump on the page with the leaves. Where the moon comes to look at
        // him, Fox is replaced by an equal sleeper listed after the moon, so that it passes behind
        // him and not over him.
        return WithCounter(By(new C3_L12_V8 { instructionText = line, instructionAudio = Spoken(line) }, () => AskOnPages(Place.Forest, "owl",
            new("She can see at night. Look at her eyes!", "owl", View(Night(Place.Forest), 1.4f, 200, 60,
                fox[0],
                Awake("hedgehog", -70, .8f),
                // Her story is for him.
                Awake("owl", 340, 1.3f, Pic("soft light", -640, 160, 900).Floating(), Twig(-740, -70), Friend("owl", -650, Pose.Read, 1, -60).Floating()),
                Awake("bat", 740, .9f))),
            new("She has wings, and she isn't a bird.", "bat", View(Night(Place.Garden), 1.5f, -200, 60,
                fox[1],
                Awake("owl", -70, .9f),
                Awake("bat", 300, 1.35f, Twig(300, 410), new Instead { of = fox[1] }, Friend("fox", -640, Pose.Sleep, .78f, -400),
                    Friend("🦇", 300, Pose.Fly, 1.4f, -100, wears: "nightcap").Floating().Moves(120, -60, .1f, .6f).Moves(300, -30, .9f, .6f)),
                Awake("hedgehog", 750, .85f))),
            new("Ouch! Who is that under the leaves?", "hedgehog", View(Night(Place.Park), 1.4f, 0, 60,
                fox[2],
                Awake("hedgehog", 60, 1.1f, Pic("🍂", 210, -330, 330).Floating(), Pic("hedgehog-ball", 60, -210, 430).Moves(-480, -230, .1f, .7f).Turns(400, .1f, .7f),
                    new Instead { of = fox[2] }, Friend("fox", -690, Pose.Jump, 1.05f, -400, wears: "nightcap").Feels(Feeling.Asleep).Floating().Moves(-690, -270, .7f, .3f)),
                Awake("owl", 450, .85f),
                Awake("moon", 780, .8f))),
            new("It's awake all night, and it has no legs.", "moon", View(Night(Place.Hills), 1.4f, 200, 60,
                fox[3],
                Awake("hedgehog", -70, .85f),
                // It comes to have a look at him.
                Awake("moon", 330, 1.2f, new Instead { of = fox[3] }, Pic("🌝", 330, 220, 500).Floating().Moves(-560, 90, .1f, .9f), Sleeper(), Pic("💤", -210, 130, 230).Floating().Comes(1)),
                Awake("owl", 740, .9f))),
            new("Fox is asleep. What is he having?", "dream", View(Night(Place.CampSite), 1.5f, -200, 60,
                Sleeper(),
                Awake("☕", -70, .85f),
                Awake("dream", 330, 1.25f, Pic("cake in a cloud", 330, 120, 620).Floating().Moves(-430, 130, .1f, .8f), Pic("💛", -790, 180, 190).Floating().Comes(.9f)),
                Awake("📖", 750, .9f))),
            new("Tu-whoo! Who is that?", "owl", View(Night(Place.Mountains), 1.4f, 0, 60,
                fox[5],
                Awake("bat", -70, .85f),
                Awake("hedgehog", 310, .9f),
                Awake("owl", 760, 1.1f, Friend("owl", 700, Pose.Sing, 1.15f, -400), Pic("🎶", 360, 260, 260).Floating().Comes(.2f),
                    new Instead { of = fox[5] }, Friend("fox", -690, Pose.Ears, 1.05f, -400, wears: "nightcap").FacingRight().Feels(Feeling.Asleep)))),
            new("Where is the bat? Upside down again!", "bat", View(Night(Place.Forest), 1.5f, 260, 60,
                fox[6],
                Awake("bat", 100, 1.35f, Branch(430), UpsideDown("🦇", 200, 420, Pose.Cheer, 1.1f), new Instead { of = fox[6] }, UpsideDown("fox", -280, 420, Pose.Shoulders, 1.1f)),
                Awake("owl", 480, .85f),
                Awake("hedgehog", 800, .75f))),
            new("Sniff, sniff! Whose little nose is it?", "hedgehog", View(Night(Place.Garden), 1.7f, -300, 60,
                fox[7], Pic("🍓", -310, -310, 170),
                Awake("moon", -70, .75f),
                Awake("hedgehog", 240, 1.2f, Friend("🦔", 240, Pose.Bow, 1.2f, -400).Moves(-80, -400, .1f, 1), Pic("💛", -330, -100, 170).Floating().Comes(1)),
                Awake("owl", 750, .9f))),
            new("It's dark. What gives us light?", "moon", View(Night(Place.Forest), 1.3f, -200, 60,
                fox[8],
                Awake("owl", -70, .85f),
                Awake("hedgehog", 290, .9f),
                // It is too bright for him.
                Awake("moon", 700, 1, Pic("soft light", 500, 120, 1900).Floating(), Pic("🌝", 700, 220, 480).Floating().Grows(1.15f, .1f, .4f),
                    new Instead { of = fox[8] }, Friend("fox", -690, Pose.Sit, 1.05f, -400).FacingRight().Feels(Feeling.Asleep).PutsOn("🕶️"), Pic("🪵", -640, -370, 330)))),
            new("A cake! But Fox can't eat it.", "dream", View(Night(Place.Hills), 1.5f, 0, 60,
                Sleeper(),
                Awake("dream", 0, 1.2f, Pic("💭", 0, 120, 600).Floating(), Friend("mouse", 10, Pose.Eat, .95f, -60, "🍰").Floating().Feels(Feeling.Yummy)),
                Awake("hedgehog", 440, .85f),
                Awake("moon", 770, .75f))))),
            TheTreeSings()).Ends("owl", "The tree is awake. Listen! And Fox sleeps on.");
    }
}
