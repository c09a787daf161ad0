/*
 * Builds the activities of a lesson about six parts of Bear's body, each V method returning a
 * finished node tree. The word list feeds V2 to V4 and V6 to V8: a word's text is at once the
 * answer, the end of its picture name and the name of the spot to touch, so these strings have to
 * agree. V2 and V4 give their script part one run of lines in which the introduction comes first
 * and the tasks follow. Both lay spots over the same two still bears.
 */
namespace Kestova.Camps;

/// <summary>The mosquito was hungry, and now Bear has spots everywhere.</summary>
public sealed class C4_L16 : Lesson
{
    public override (string Title, string Emoji) Cover => ("I am itchy!", "🐻");

    /// <summary>
    /// The entries run in the order of V1 to V8, and so do the hosts below: the second is the
    /// meadow where V2 plays with the fox, the fifth the hills where Mei sings in V5. Moving an
    /// activity means moving its entry in both arrays.
    /// </summary>
    public override Place[] Places => [Place.Bedroom, Place.Meadow, Place.Bathroom, Place.Garden, Place.Hills, Place.Classroom, Place.Library, Place.Hospital];

    public override string[] Hosts => ["bear", "fox", "bear", "fox", "mei", "owl", "owl", "fox"];

    /// <summary>
    /// The picture name is made from the word, so "arm" needs a picture called "bear arm".
    /// </summary>
    static Word Itching(string name, string sentence, string question) => new(name, $"bear {name}", sentence, question);

    /// <summary>
    /// V3 picks its words from here by index, so a new word belongs at the end, or those indexes
    /// must change too.
    /// </summary>
    static readonly Word[] words =
    [
        Itching("arm", "This is my arm. I can wave it.", "I wave it to say hello. Where am I itchy?"), Itching("leg", "This is my leg. I run with my legs.", "I have two of them, and I run with them. Where am I itchy?"),
        Itching("back", "This is my back. I can't see it!", "I can't see it, and I carry my bag on it. Where am I itchy?"), Itching("neck", "My neck is between my head and my tummy.", "I wear my scarf there. Where am I itchy?"),
        Itching("tummy", "This is my tummy. It's full of honey.", "It's round and full of honey. Where am I itchy?"), Itching("elbow", "My elbow is in the middle of my arm.", "My arm can bend there. Where am I itchy?"),
    ];

    /// <summary>
    /// Within a page, the times have to fit each other. Bear's rubbing moves start at .6, 1.1, 1.6
    /// and 2.1 and take .4 each, so one is over before the next begins, and the last brings him
    /// back to the ground. Neck, elbow and leg come at .2, 1.3 and 2.4, in the order in which Bear
    /// names them.
    /// </summary>
    public Node V1() => Story(
        ([("bear", "Good morning! Oh! What is that?"), ("fox", "Bear! You have red spots everywhere!")],
            Page(Place.Bedroom, Big("bear tummy", -230, -30, 620), Friend("fox", 1150).Walks(480).Does(Pose.Point, 2.6f))),
        ([("fox", "The mosquito was hungry!"), ("bear", "I am itchy! I am so itchy!")],
            Page(Place.Bedroom, Big("🦟", 30, 270, 190), Friend("fox", 520, Pose.Think), Big("bear arm", -330, -40, 600).Turns(6, 2.4f, .2f).Turns(-6, 2.7f, .2f).Turns(6, 3, .2f).Turns(0, 3.3f, .2f))),
        ([("bear", "Please scratch my back. I can't reach it!"), ("fox", "Here? Or here?")],
            Page(Place.Garden, Big("bear back", -150, -30, 620), Friend("fox", 420, Pose.Point, 1.1f), Big("✨", -150, -60, 170).Comes(3.2f))),
        ([("bear", "Now my neck. Now my elbow. Now my leg!"), ("fox", "Bear, I have only two hands!")],
            Page(Place.Garden, Big("bear neck", -640, 0, 430).Comes(.2f), Big("bear elbow", -190, 0, 430).Comes(1.3f), Big("bear leg", 260, 0, 430).Comes(2.4f), Friend("fox", 730, Pose.Think, .9f))),
        ([("bear", "This tree is very good! Up and down, up and down. Ahhh!"), ("fox", "And now I am itchy!")],
            Page(Place.Forest, Big("🌳", 330, 20, 700), Friend("bear", 90, Pose.Cheer, 1.1f).Moves(90, Ground + 50, .6f, .4f).Moves(90, Ground, 1.1f, .4f).Moves(90, Ground + 50, 1.6f, .4f).Moves(90, Ground, 2.1f, .4f), Friend("fox", -520, Pose.Think, 1.1f), Big("🦟", -330, 250, 130).Comes(4))));

    // The spots lie on two bears: only from behind can the back be seen.
    static Vector2 Spot(string name) => ItchyBear.On(name, 720) + (name == "back" ? new Vector2(560, 30) : new(-100, 30));

    /// <summary>
    /// Position and size repeat the numbers in Spot: x -100 and 560, y 30, size 720. If a bear is
    /// moved or resized only here, the spots no longer lie on its body.
    /// </summary>
    static Node[] Bears() => [Unmoved("bear body", -100), Unmoved("bear behind", 560)];

    static Node Unmoved(Sprite look, float x)
    {
        var bear = Pic(look, x, 30, 720);
        // The bear is only a backdrop; touches are for the spots that lie on it.
        bear.Touchable = false;
        return bear;
    }

    /// <summary>
    /// The group bears the word as its name, the same text that the answer lists hold. Its area of
    /// 150 is wider than the visible spot of 84 or 64, and the clear shape fills it without being
    /// seen.
    /// </summary>
    static Node Itch(string name, bool red) => Group(name, Spot(name).X, Spot(name).Y, 150, 150, new Shape { Color = Color.Clear }, Flat("spot", 0, 0, red ? 84 : 64, red ? 84 : 64, red ? "#FF4D5E" : Color.White.Fade(.7f), 42), RightMark(150, 150), WrongSign(120));

    public Node V2()
    {
        const string guide = "Now you! Touch the right place.";
        // Each of the six words stands here once, so every spot is asked for once.
        string[] order = ["tummy", "elbow", "back", "leg", "neck", "arm"];
        var part = new C4_L16_V2 { tap_str = guide, tap_clip = Spoken(guide, "fox"), introSectionCount = words.Length - 1, answerList = order, rightAudio = "fx:right" };
        // Twelve lines: six sentences in the order of the words, then six tasks in the order of
        // the answers. Even tasks state and odd ones ask, so 0 gives "My tummy is itchy!" and 1
        // gives "Touch my elbow, please."
        Tell(part, [.. words.Select(w => ("bear", w.Sentence)), .. order.Select((name, i) => ("bear", i % 2 == 0 ? $"My {name} is itchy!" : $"Touch my {name}, please."))]);
        var spots = words.Select(w => Itch(w.Text, red: false).Calls(part.buttonCallBack)).ToArray();
        spots[0]["right"].Show();
        return On(Place.Meadow, Scene(part, [Friend("fox", -760, Pose.Point), .. Bears(), Group("places", 0, 0, World.Width, World.Height, spots)]));
    }

    public Node V3()
    {
        var part = new C4_L16_V3();
        // Neck, elbow and back, which are also the three pictures whose statements below are true.
        Word[] told = [words[3], words[5], words[2]];
        Tell(part, [.. told.Select(w => ("bear", w.Sentence))]);
        // The flag must say whether the sentence fits the picture: "bear leg" with "This is my
        // arm." is false. The last text names what the picture really shows, for true statements
        // as well.
        return YesOrNo(part, told.Select(w => Page(Place.Bathroom, Big(w.Picture, 60, 30, 700), Panel("word", 640, 130, 430, 190, Color.White, Text(w.Text, 110, 0, 0, 410, weight: 800)))),
            ("bear neck", "This is my neck.", true, "It's my neck."), ("bear leg", "This is my arm.", false, "It's my leg."), ("bear elbow", "This is my elbow.", true, "It's my elbow."),
            ("bear tummy", "This is my back.", false, "It's my tummy."), ("bear back", "This is my back.", true, "It's my back."), ("bear arm", "This is my neck.", false, "It's my arm."));
    }

    public Node V4()
    {
        // Here told holds places of the body. The part has a field of the same name for who is
        // itchy; it stays empty here, so the talk falls back to "bear". A word may stand in order
        // only once, since ClickRight hides the spot for good.
        string[] told = ["back", "neck", "elbow"], order = ["neck", "leg", "back", "tummy", "arm", "elbow"];
        var part = new C4_L16_V4 { introSectionCount = told.Length - 1, answerList = order, rightAudio = "fx:star" };
        part.contentList = [.. told.Select(name => $"My {name}."), .. order.Select(name => $"I am itchy! Scratch my {name}, please.")];
        // Must stay parallel to contentList. A null clip makes PContent say its five lines one by
        // one, while a clip would be narrated whole with the lines only shown.
        part.clipList = [.. told.Select(_ => (Clip?)null), .. order.Select(name => Spoken($"I am itchy! Scratch my {name}, please.", "bear"))];
        // One page for each talk, in the order of told, and then the six red spots on the two
        // bears.
        return On(Place.Garden, Scene(part, [.. told.Select(name => Page(Place.Garden, Big($"bear {name}", -180, 20, 700), Friend("fox", 480, Pose.Point, 1.1f))),
            Later(Group("places", 0, 0, World.Width, World.Height, [.. Bears(), Friend("fox", -760, Pose.Point), .. words.Select(w => Itch(w.Text, red: true))]))]));
    }

    /// <summary>
    /// In the second line the mosquito starts at x -900, behind Bear at -700, and flies after him
    /// for three seconds.
    /// </summary>
    public Node V5() => Song("mei", "chacha",
        ("Scratch my arm and scratch my knee,", Page(Place.Hills, Friend("mei", -560, Pose.Cheer), Figure("bear arm", 230, 30, 600))), ("There's a mosquito after me!", Page(Place.Hills, Friend("bear", -700, Pose.Cheer).Walks(500), Figure("🦟", -900, 200, 170).Moves(250, 200, 0, 3))),
        ("Scratch my neck and scratch my back,", Page(Place.Hills, Figure("bear neck", -400, 30, 560), Figure("bear back", 400, 30, 560))), ("Now I'm fine, and that is that!", Page(Place.Hills, new Confetti(), Friend("mei", -500, Pose.Cheer), Friend("bear", 0, Pose.Cheer), Friend("fox", 500, Pose.Cheer))));

    public Node V6() => NameThem(words);

    public Node V7() => ReadTheCard(words);

    /// <summary>
    /// Each answer must be the text of one of the eight cards, the six words and the two added
    /// here. There are ten questions, so "back" and "neck" are asked twice.
    /// </summary>
    public Node V8() => ClosingCards([.. words.Select(w => (w.Text, w.Picture)), ("mosquito", "🦟"), ("tree", "🌳")],
        ("It's behind him, and he can't see it. Where is he itchy?", "back"), ("Bear wears his scarf there. Where is he itchy?", "neck"), ("Too much honey! Where is he itchy?", "tummy"), ("Bear runs with it. Where is he itchy?", "leg"), ("His arm bends there. Where is he itchy?", "elbow"),
        ("Bear waves it: Hello! Where is he itchy?", "arm"), ("Who was so hungry last night?", "mosquito"), ("Up and down, up and down! What scratches Bear's back?", "tree"), ("He carries his schoolbag on it. What is it?", "back"), ("It's between his head and his tummy. What is it?", "neck"));
}
