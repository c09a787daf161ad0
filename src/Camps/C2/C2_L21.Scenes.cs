namespace Kestova.Camps;

/// <summary>Everybody plays as loud as they can, and the birds fly off.</summary>
public sealed class C2_L21 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Our little band", "🎸");

    public override Place[] Places => [Place.Park, Place.Meadow, Place.Theatre, Place.CampSite, Place.Forest, Place.LivingRoom, Place.Hills, Place.Theatre];

    public override string[] Hosts => ["owl", "mei", "owl", "jun", "rabbit", "bear", "snail", "fox"];

    static readonly Word[] words =
    [
        new("guitar", "🎸", "Fox plays the guitar.", "What does Fox play?"),
        new("piano", "🎹", "It's a piano. It's very heavy.", "It's heavy, and it's black and white. What is it?"),
        new("violin", "🎻", "Listen! It's a violin.", "Find the violin."),
        new("trumpet", "🎺", "I have a trumpet. Toot, toot!", "What says toot, toot?"),
        new("flute", "🪈", "A flute is long and thin.", "What is long and thin?"),
    ];

    static readonly (string Who, string Name, Sprite Picture)[] band = [("fox", "guitar", "🎸"), ("panda", "piano", "🎹"), ("mei", "violin", "🎻"), ("zarir", "trumpet", "🎺"), ("mouse", "flute", "🪈")];

    static IEnumerable<Node> Band(float from = -725, float step = 335, float size = .8f, bool plays = true) => band.Select((b, i) => Friend(b.Who, from + i * step, plays ? Pose.Hold : Pose.Think, size, holds: plays ? b.Picture : null));

    static Node Note(float x, float y, float at) => Pic("🎵", x, y - 120, 120).Comes(at).Moves(x, y, at, 1);

    public Node V1() => Story(
        ([("fox", "I have a guitar! Let's play!"), ("zarir", "I have a trumpet! I play, too!")],
            Page(Place.Park, Friend("fox", -420, holds: "🎸"), Friend("zarir", 1200, holds: "🎺").Walks(300, 2), Pic("🐦", -700, 300, 130), Pic("🐦", 640, 340, 130), Note(-250, 290, .6f), Note(480, 300, 3.4f))),
        ([("panda", "Here is my piano. Boom, boom, boom!"), ("mouse", "And my flute! Toot, toot, toot!")],
            Page(Place.Park, [.. Band(), Pic("🐦", -880, 340, 110), Pic("🐦", 860, 340, 110), Note(-430, 290, .6f), Note(520, 170, 3)])),
        ([("owl", "Stop, stop! It's too loud! Look at the birds!")],
            Page(Place.Park, [.. Band(-735, 272), Friend("owl", 730, Pose.Ears), .. Enumerable.Range(0, 4).Select(i => Pic("🐦", -700 + i * 330, 290, 130).Moves(-1200 + i * 800, 700, 1.2f + i * .2f, 1.4f)), Pic("💥", 30, 330, 260).Sounds("fx:drumroll", .1f)])),
        ([("fox", "The birds don't like our song."), ("owl", "Play softly, and listen to your friends!")],
            Page(Place.Park, [.. Band(-735, 272, plays: false), Friend("owl", 730, Pose.Point)])),
        ([("owl", "First the flute …"), ("owl", "Then the violin … and now everyone!")],
            Page(Place.Park, [.. Band(-735, 272), Friend("owl", 730, Pose.Cheer), Note(360, 130, .8f), Note(-240, 290, 2.6f), Note(-560, 330, 4), Note(-840, 290, 4.4f), Note(90, 330, 4.8f)])),
        ([("mouse", "Look! The birds are here again!"), ("🐦", "Tweet, tweet! We like your band!")],
            Page(Place.Park, [new Confetti(), .. Band(), .. Enumerable.Range(0, 5).Select(i => Pic("🐦", -1200 + i * 600, 700, 130).Moves(-720 + i * 340, 300 + i % 2 * 60, .3f + i * .2f, 1.3f))])))
        .Speaks("🐦", with: "rabbit");

    public Node V2() => NameThem(words);

    public Node V3()
    {
        var part = new C2_L21_V3 { introSectionCount = band.Length - 1 };
        static string Called(string who) => char.ToUpperInvariant(who[0]) + who[1..];
        string[] questions =
        [
            "Fox plays the guitar. Tap Fox, and tap the guitar.", "Mei plays the violin. Tap Mei and the violin.", "Who plays the trumpet? Tap the friend and the trumpet.",
            "Who plays the flute? Tap the friend and the flute.", "And the piano? Tap the friend and the piano.",
        ];
        part.answerList = ["fox,guitar", "mei,violin", "zarir,trumpet", "mouse,flute", "panda,piano"];
        Tell(part, [.. band.Select(b => $"{Called(b.Who)} plays the {b.Name}."), .. questions]);
        part.introTrans = Group("sections", 0, 0, World.Width, World.Height, band.Select((b, i) =>
        {
            var page = Group("page", 0, 0, World.Width, World.Height, Friend(b.Who, -1150, size: 1.2f, holds: b.Picture).Walks(-330), Big(b.Picture, 420, 110, 540).Comes(1.2f), Note(60, 330, 2.2f), Note(780, 380, 2.8f));
            return i == 0 ? page : Later(page);
        }));
        Node Choice(string name, Sprite picture, int i, float y, Color colour) => Panel(name, -700 + i * 350, y, 290, 290, colour, RightMark(290, 290), Pic(picture, 0, 0, 225), WrongSign(170)).Calls(part.buttonCallBack);
        int[] order = [3, 0, 4, 1, 2];
        part.excerciseTrans = Later(Group("exercise", 0, 0, World.Width, World.Height, Group("choices", 0, 0, World.Width, World.Height,
            [.. band.Select((b, i) => Choice(b.Who, Role.Of(b.Who).Head, i, 225, "#DDF0FF")), .. order.Select((b, i) => Choice(band[b].Name, band[b].Picture, i, -120, Color.White))])));
        return On(Place.Theatre, Scene(part, part.introTrans, part.excerciseTrans));
    }

    public Node V4() => Song("jun", "parade",
        ("Play, guitar, play for me,", Page(new Backdrop(Place.CampSite, Mood.Evening), Friend("fox", -320, size: 1.2f, holds: "🎸"), Figure("🎵", 320, 200, 300))),
        ("Toot, little trumpet, one, two, three!", Page(new Backdrop(Place.CampSite, Mood.Evening), Friend("zarir", -560, size: 1.1f, holds: "🎺"), Figure("1️⃣", -60, 210, 250), Figure("2️⃣", 260, 210, 250), Figure("3️⃣", 580, 210, 250))),
        ("Flute and piano, violin,", Page(new Backdrop(Place.CampSite, Mood.Evening), Friend("mouse", -560, size: 1.4f, holds: "🪈"), Friend("panda", 0, holds: "🎹"), Friend("mei", 560, size: 1.1f, holds: "🎻"))),
        ("Clap your hands, and all join in!", Page(new Backdrop(Place.CampSite, Mood.Night), [new Confetti(), .. Band()])));

    public Node V5() => HearAndTap(words, Place.Forest);

    public Node V6() => Dialogue(
        ("bear", "Hello, Snail! Do you play the piano?", "🎹"),
        ("snail", "No, I don't. It's too big for me.", "🐌"),
        ("bear", "Do you play the flute?", "🪈"),
        ("snail", "No, I don't. I have no hands!", "🙌🏻"),
        ("bear", "Oh! What do you like?", "❓"),
        ("snail", "I like your music. I sit here and listen!", "🎶"));

    public Node V7() => TellAndTest([.. words.Where(w => w.Text != "piano")]);

    // Everything is still on the stage when the concert is over.
    public Node V8() => Closing(Instructed.Outside(new CardQuizPart(), Place.Theatre,
        [("guitar", "🎸", -680, 160, 290), ("piano", "🎹", -330, -150, 300), ("violin", "🎻", -250, 220, 270), ("trumpet", "🎺", 330, 170, 280), ("flute", "🪈", 640, -140, 290), ("drum", "🥁", 130, -150, 290), ("birds", "🐦", 40, 300, 170), ("owl", "🦉", 730, 200, 260)],
        ("Fox plays it. What is it?", "guitar"), ("I have a drum. Boom, boom! Find it.", "drum"), ("Do you play the piano? Tap it.", "piano"), ("Listen! It's a flute. Where is it?", "flute"), ("Toot, toot! Find the trumpet.", "trumpet"),
        ("Mei plays the violin. Tap it.", "violin"), ("It's too loud! Who flies away?", "birds"), ("Who says: Listen to your friends?", "owl"), ("It's black and white, and very heavy.", "piano"), ("Little Mouse plays it. What is it?", "flute")));
}
