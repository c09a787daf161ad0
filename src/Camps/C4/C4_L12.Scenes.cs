/*
 * Describes a complete lesson: its cover, a place and a host for each section, its words, and the
 * methods V1 to V8 that build the sections. The words array feeds the telling, naming and reading
 * sections, while the others carry their own lines. V3, V7 and V8 hand their scene a component
 * that runs it: C4_L12_V3 plays a line and then lets a helper walk in, C4_L12_V7 runs the catching
 * game, and C4_L12_V8 carries the opening line. The names of nodes, answers and words are what
 * ties scenes and components together, so they have to agree exactly.
 */
namespace Kestova.Camps;

/// <summary>Mum has a lot to do, and everybody helps. The cat helps, too: she sleeps on the clean towels.</summary>
public sealed class C4_L12 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Can you help me?", "🧹");

    /// <summary>
    /// Eight entries, as many as in Hosts and as there are V methods. The lists are matched by
    /// position, so a section that is added or moved needs a change in both.
    /// </summary>
    public override Place[] Places => [Place.LivingRoom, Place.Kitchen, Place.Garden, Place.Room, Place.Garden, Place.Kitchen, Place.Kitchen, Place.LivingRoom];

    public override string[] Hosts => ["mum", "pip", "mum", "pip", "panda", "owl", "mum", "mum"];

    /// <summary>
    /// Names a picture and its colour in one string. V3 compares a sprite's Name with it to choose
    /// a larger size, so the constant should be used rather than the text written again.
    /// </summary>
    const string washing = "clothesline #4FA3FF";

    /// <summary>
    /// A word holds its name, its picture, a sentence and a question whose answer it is. The order
    /// counts, because V5 takes the first four by position.
    /// </summary>
    static readonly Word[] words =
    [
        new("broom", "🧹", "I sweep the floor with a broom.", "The floor is not clean. What do I need?"),
        new("plant", "🪴", "The plant wants water.", "It's green, and it wants water. What is it?"),
        new("dishes", "🍽️", "I wash the dishes after lunch.", "We eat from them. What does Fox wash?"),
        new("washing", washing, "The washing is wet. It hangs in the sun.", "Wet clothes hang in the sun. What is it?"),
        new("help", "🤝", "Can you help me? Yes, I can!", "I can't do it alone. What do I need from my friends?"),
    ];

    /// <summary>
    /// Each group pairs the spoken lines with the page behind them. Later numbers are times: on the
    /// first page the three thoughts come at 1, 1.6 and 2.2, so all of them are there before Pip
    /// sets off at 2.4. Pip and Fox start at 1100 and 1300, out at the right, and walk in.
    /// </summary>
    public Node V1() => Story(
        ([("mum", "Oh dear! The floor, the dishes, the plants! Can you help me?"), ("pip", "Yes! We can help.")],
            Page(Place.LivingRoom, Friend("mum", -430, Pose.Think), Flat("thought", -255, 205, 44, 44, Color.White, 22), Panel("thoughts", 170, 300, 760, 250, Color.White, Big("🧹", -230, 0, 190).Comes(1), Big("🍽️", 0, 0, 190).Comes(1.6f), Big("🪴", 230, 0, 190).Comes(2.2f)), Friend("pip", 1100).Walks(300, 2.4f).Does(Pose.Cheer, 5), Friend("fox", 1300).Walks(700, 2.6f))),
        ([("pip", "I sweep the floor. Swish, swish, swish!")],
            Page(Place.LivingRoom, Friend("pip", -650, size: 1.15f, holds: "🧹").Walks(-200, .3f).Walks(250, 1.8f), Big("✨", -600, -270, 150).Comes(1.4f), Big("✨", -330, -290, 150).Comes(2.2f), Big("✨", -50, -270, 150).Comes(3))),
        ([("fox", "I wash the dishes. Look, a hat of soap!"), ("mum", "Fox, the dishes, please, not your ears!")],
            Page(Place.Kitchen, Friend("fox", -200, size: 1.15f, holds: "🍽️"), Big("🫧", -200, 330, 210).Comes(1.7f), Big("🫧", -70, 230, 130).Comes(2.1f), Friend("mum", 1200).Walks(560, 2.4f).Does(Pose.Point, 4.4f))),
        ([("pip", "And the cat? Where is the cat?"), ("fox", "She helps, too. She is keeping the towels warm!")],
            Page(Place.Bathroom, Flat("towel", 250, -290, 560, 66, "#FFB8D2", 28), Flat("towel", 250, -230, 520, 66, "#A5E0FF", 28), Big("🐈", 250, -50, 330), Big("💤", 480, 200, 170).Comes(3.2f), Friend("pip", -650, Pose.Think), Friend("fox", -290, Pose.Point))),
        ([("mum", "Thank you! You are a big help."), ("pip", "And now the cat has to wash the towels!")],
            Page(Place.LivingRoom, new Confetti(), Friend("mum", -430, Pose.Cheer), Friend("pip", 60, Pose.Cheer), Friend("fox", 480, Pose.Cheer), Figure("🐈", 790, -230, 240))));

    /// <summary>
    /// Mum and Fox take turns, so lines are best added in pairs.
    /// </summary>
    public Node V2() => Dialogue(
        ("mum", "Can you help me, Fox? Please wash the dishes.", "🍽️"), ("fox", "Okay! Can I eat the cake first?", "🍰"),
        ("mum", "Why do you want to eat the cake?", "❓"), ("fox", "Then there is one more plate to wash!", "🍽️"),
        ("mum", "Ha, ha! Okay, one piece.", "🍰"), ("fox", "Mmm! Now I can work. Where is the soap?", "🧼"),
        ("mum", "Fox! The plate is clean. It isn't wet!", "✨"), ("fox", "No. I have a long tongue.", "👅"));

    // Whoever is asked walks in, and has what it takes.
    public Node V3()
    {
        (Place Place, Sprite Thing, string Who, Sprite Tool, string Line)[] jobs =
        [
            (Place.Garden, "🪴", "fox", "💧", "Please water the plants."), (Place.Kitchen, "🍽️", "panda", "🧽", "Can you wash the dishes, please?"), (Place.LivingRoom, "🍪", "pip", "🧹", "There are biscuits on the floor. Please sweep it!"),
            (Place.Garden, washing, "rabbit", "🧺", "The washing is dry. Can you bring it in?"), (Place.Bedroom, "🧸", "bear", "📦", "Please put the toys in the box."),
        ];
        // The clip is a fallback: C4_L12_V3 speaks "Okay" in the voice of whoever walks in, and
        // turns to man_audio if that node has no Actor.
        var part = new C4_L12_V3 { man_audio = Spoken("Okay", "fox") };
        // Lines and pages are both made from jobs in the same order, because PlayContent uses one
        // number to find the line and the page.
        Tell(part, [.. jobs.Select(j => ("mum", j.Line))]);
        return Scene(part, jobs.Select(j =>
        {
            // An empty group without size, there just to mark where the helper stops.
            var target = Group("target", 330, Ground, 0, 0);
            // C4_L12_V3 looks this child up by the name "man", hides it while mum speaks and shows
            // it afterwards. Its place at 1250 is remembered as home, so it walks in from there
            // again on each showing.
            var man = Later("man", Friend(j.Who, 1250, size: 1.05f));
            // Must sit on the node that has the Actor, because on arrival it puts the tool into
            // that friend's hands. The walk takes 1.3; before and after stay unset, so the thing
            // itself doesn't change.
            man.Add(new C4_L12_V3_man { target = target, interval = 1.3f, c_sprite = j.Tool });
            // Biscuits are strewn as four small pictures at heights -240 and -300 in turn; another
            // thing is one picture, 440 large for the washing and 300 otherwise.
            return Page(j.Place, [Friend("mum", -560, Pose.Point), .. j.Thing.Name == "🍪" ? SideBySide(4, 150).Select((x, i) => Big(j.Thing, -60 + x, -240 - i % 2 * 60, 140)) : [j.Thing.Name == washing ? Big(j.Thing, -90, -130, 440) : Big(j.Thing, -130, -190, 300)], target, man]);
        }));
    }

    public Node V4() => TellAndAsk(words);

    /// <summary>
    /// Leaves out "help", the last word, which is no thing one could point at.
    /// </summary>
    public Node V5() => NameThem(words[..4]);

    public Node V6() => ReadTheCard(words);

    // The shelf is falling down!
    public Node V7() => WithFox(Catch(
    [
        new("broom", "🧹", "", "Oh no, the cupboard is open! Catch the broom!"), new("plant", "🪴", "", "Catch the plant! It's Grandma's."), new("plate", "🍽️", "", "Quick, catch the plate!"),
        new("basket", "🧺", "", "Where do we put the washing? Catch the basket!"), new("sponge", "🧽", "", "We wash the dishes with it. Catch it!"),
    ], new C4_L12_V7 { cursorTexture = "🧤", hotSpot = new(75, 75) }));

    // He opened the cupboard, and stands behind all that falls out.
    static Node WithFox(Node scene)
    {
        // As first child he is drawn before the rest; added at the end he would cover what falls.
        scene.Add(Friend("fox", -745, Pose.Cheer, .8f), 0);
        return scene;
    }

    public Node V8()
    {
        const string line = "Mum needs help again. Find the things!";
        // Each question ends with the name of its answer, which has to be in the list of eight
        // above. Ten questions ask for eight things, so broom and plant come twice.
        return Closing(FindSeveral(new C4_L12_V8 { init_str = line, init_audio = Spoken(line) },
            [("broom", "🧹"), ("plant", "🪴"), ("dishes", "🍽️"), ("washing", washing), ("sponge", "🧽"), ("soap", "🧼"), ("cat", "🐈"), ("water", "💧")],
            ("Please sweep the floor. What do you need?", "broom"), ("It's green, and it lives in a pot. What is it?", "plant"), ("After lunch Fox washes them. What are they?", "dishes"), ("It hangs in the sun. What is it?", "washing"),
            ("Please water the plants! What do you need?", "water"), ("It's yellow and soft, and Fox washes the dishes with it.", "sponge"), ("Who is sleeping? She is not a big help!", "cat"), ("Fox makes a white hat with it! What is it?", "soap"),
            ("Swish, swish, swish! What does Pip have?", "broom"), ("I'm thirsty! says something in a pot.", "plant")));
    }
}
