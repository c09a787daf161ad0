/*
 * Builds the node trees for a lesson about telephoning and the numbers zero to ten, one tree per V
 * method. Small static helpers make the recurring pieces, such as the split-screen call, the
 * numbered house and the bananas, and each use gets fresh nodes. The told scenes pair spoken lines
 * with pages by position. V4 and V5 also create a part object, fill its fields with nodes and
 * texts, and put those same nodes into the scene, so the part later acts on what is on the page.
 * Order and names carry the links: a line, its page and its answer must stay in step. The pictures
 * named "pip calls", "grandma answers" and "phone rings" are registered at module start by the
 * class at the end.
 */
using System.Runtime.CompilerServices;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

/// <summary>Ring, ring! Pip calls Grandma, and the numbers go from zero to ten.</summary>
public sealed class C2_L10 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Ring, ring!", "📞");

    /// <summary>
    /// There are as many entries as V methods, in the same order: the fourth, Kitchen, goes with V4
    /// and the seventh, Bedroom, with V7. The scenes name their own backdrops, so V2 is played in
    /// Place.Zoo although the second entry is Jungle.
    /// </summary>
    public override Place[] Places =>
    [
        Place.LivingRoom,
        Place.Jungle,
        Place.Bedroom,
        Place.Kitchen,
        Place.Garden,
        Place.Hills,
        Place.Bedroom,
        Place.LivingRoom,
    ];

    public override string[] Hosts => ["pip", "mei", "grandma", "fox"];

    /// <summary>
    /// Two equal bursts, each of five E6 C6 pairs and then one "-" entry, make 22 entries separated
    /// by spaces. V4 gives this clip to the speaker that is switched on while the old telephone
    /// shakes.
    /// </summary>
    static readonly Clip ring = "tune@bell:" + string.Join(' ',
        Enumerable.Range(0, 2).Select(_ => string.Join(' ', Enumerable.Repeat("E6:0.07 C6:0.07", 5)) + " -:0.5"));

    /// <summary>Two who talk on the telephone, each at home.</summary>
    internal static Node Call(Node caller, Place here, Node called, Place there) => new Node("page")
    {
        With =
        {
            Half("here", -482, here, caller), Half("there", 482, there, called),
            Group("wall", 0, 0, 26, World.Height, new Shape()),
        },
    }.Fill();

    /// <summary>
    /// A half is 956 wide and centred at -482 or 482, so the left one spans -960 to -4 and the
    /// right one 4 to 960. The wall in Call is 26 wide and covers the gap of 8 between them. The
    /// room inside keeps the full World.Width and the mask cuts it, so the backdrop isn't squeezed.
    /// </summary>
    static Node Half(string name, float x, Place place, Node who)
    {
        // This replaces whatever position the node came with. A caller who wants two things in one
        // half must therefore wrap them in a Group and place them inside it, with 0 as their
        // ground, as the vet and the cat are.
        who.Position = new(0, Ground);
        return Group(name, x, 0, 956, World.Height, new Mask(), Group("room", 0, 0, World.Width, World.Height, new Backdrop(place)), who);
    }

    /// <summary>
    /// The x is 0 because Half puts the figure in the middle of its room anyway.
    /// </summary>
    internal static Node OnPhone(string who, float size = 1.2f) => Friend(who, 0, Pose.Phone, size);

    /// <summary>
    /// The story turns on a misread digit: the paper says 5 2 0, and Pip has taken the zero for a
    /// nine. So the paper returns on the fifth page, where a red ring comes at 3 around the last
    /// digit, and just the sixth page reaches Grandma. On the bear's page the nightcap has the same
    /// start, 2.8, as the telephone pose, so that both change together.
    /// </summary>
    public Node V1() => Story(
        ([("pip happy", "I'm calling Grandma. I have her number!")],
            Page(Place.LivingRoom,
                Friend("pip", -900, size: 1.15f).Walks(-260).Does(Pose.Phone, 1.7f),
                Panel("paper", 460, 80, 560, 300, "#FFF6E0", Pic("👵🏻", -170, 0, 170), Text("5 2 0", 120, 90, 0, 320, weight: 800)).Comes(1))),
        ([("pip", "Hello, this is Pip. Grandma?"), ("🐵 hungry", "Hello! This is the zoo. Do you have a banana?")],
            Call(OnPhone("pip").Does(Pose.Think, 3).Feels(Feeling.Surprised, 3), Place.LivingRoom, OnPhone("🐵"), Place.Zoo)),
        ([("pip", "Sorry, wrong number! Hello, Grandma?"), ("👩🏻‍⚕️", "Hello, this is the vet. Is your cat all right?")],
            Call(OnPhone("pip"), Place.LivingRoom,
                Group("vet", 0, 0, 0, 0, Friend("👩🏻‍⚕️", -90, Pose.Phone, 1.15f, 0), Figure("🐈", 260, 110, 260).Wobbles(8, 3).Wobbles(8, 4)),
                Place.Hospital)),
        ([("pip worried", "Sorry, wrong number! Hello, Grandma?"), ("bear tired", "Aaah! This is Bear. I'm asleep!")],
            Call(
                OnPhone("pip"),
                Place.LivingRoom,
                Friend("bear", 0, Pose.SleepInBed, 1.15f).Does(Pose.Phone, 2.8f).Wears("nightcap", 2.8f),
                Place.Cave)),
        ([("fox", "Read the number again, Pip! Five, two, zero."), ("pip surprised", "Zero! Not nine. Oh!")],
            Page(Place.LivingRoom,
                Panel("paper", 0, 130, 720, 330, "#FFF6E0",
                    Pic("👵🏻", -230, 0, 190),
                    Text("5 2 0", 150, 110, 0, 420, weight: 800),
                    Oval(232, 2, 130, 180, Color.Clear).Edged(10, Color.Red).Comes(3)),
                Friend("fox", -600, Pose.Point),
                Friend("pip", 600, Pose.Think).Does(Pose.Head, 4).Does(Pose.Phone, 5.4f))),
        ([("grandma happy", "Hello, Pip! This is Grandma."), ("pip happy", "Hooray! It's you!")],
            Call(OnPhone("pip").Does(Pose.Dance, 2.6f), Place.LivingRoom, OnPhone("grandma"), Place.Kitchen)));

    // Where the monkey puts each banana, counted from between his feet.
    static readonly (float X, float Y, float Angle)[] held =
        [(-175, 440, 0), (175, 440, 0), (-90, 30, 0), (90, 30, 0), (0, 350, 60), (0, 590, 45), (0, 430, -20), (-118, 285, 0), (118, 285, 0)];

    // On every page the telephone shows the key, and the monkey has one banana more.
    public Node V2()
    {
        // The index of a line is its number, so the eleven lines must run from zero to ten without
        // a gap. From one to seven the sentence also says where the newest banana goes, which ties
        // it to the order of held: "Five. One in his mouth!" belongs to the fifth entry, (0, 350).
        string[] lines =
        [
            "Zero. No bananas!",
            "One. One banana!",
            "Two. One for each hand!",
            "Three. One for his foot!",
            "Four. Two hands, two feet!",
            "Five. One in his mouth!",
            "Six. One on his head!",
            "Seven. One on his nose!",
            "Eight. Don't move, Monkey!",
            "Nine. Oh, oh, oh!",
            "Ten. Boom! Oh no, Monkey!",
        ];
        // Each line becomes one page, and i serves as the number for the keys, the display, the
        // written word and the bananas.
        return Film([.. lines.Select((line, i) =>
        {
            // A new telephone for each page, because the marks and the display text set below
            // belong to that page alone.
            var phone = Phone(560);
            // Going through the characters of the number lights one key for each digit, so 10
            // lights both "key 1" and "key 0".
            foreach (var digit in $"{i}") phone[$"key {digit}"]["right"].Show();
            phone["display"].Get<Label>()!.Text = $"{i}";
            // The held array has nine places, so WithBananas serves zero to nine, and ten goes to
            // the page where everything falls.
            return (new[] { ("mei", line) }, Page(Place.Zoo,
                [
                    phone,
                    Panel("word", 20, -215, 460, 180, Color.White, Text(Numbers.Word(i), 130, 0, 0, 440, weight: 800)),
                    i < 10 ? WithBananas(i) : InTheHeap(),
                ]));
        })]);

        // Bananas before the last are there from the start, and just the last one pops in at .5,
        // so each page seems to go on from the page before. With a count of 0, Take yields nothing
        // and the monkey only thinks.
        static Node WithBananas(int count)
        {
            // The group stands on Ground with no size of its own, so the places in held and the
            // monkey's own ground of 0 are both measured from his feet. His feeling follows the
            // count: sad at 0, happy from 1 to 4, surprised from 5 to 7, scared at 8 and 9.
            var monkey = Group("monkey", -540, Ground, 0, 0,
                [
                    Friend("🐵", 0, count == 0 ? Pose.Think : Pose.Cheer, 1, 0).Feels(count switch
                    {
                        0 => Feeling.Sad,
                        < 5 => Feeling.Happy,
                        < 8 => Feeling.Surprised,
                        _ => Feeling.Scared,
                    }),
                    .. held.Take(count).Select((at, i) => i == count - 1 ? Banana(at).Comes(.5f).Sounds("fx:pop", .5f) : Banana(at)),
                ]);
            // Up to seven he stands still. After that he sways three times, wider each time and
            // wider still with more bananas: by 3, 4 and 5 at eight, and by 3, 5 and 6 at nine.
            return count < 8 ? monkey : monkey.Wobbles(3, .6f, .15f).Wobbles(count - 4, 1.2f, .15f).Wobbles(count - 3, 1.8f, .15f);
        }

        static Node Banana((float X, float Y, float Angle) at) => Pic("🍌", at.X, at.Y, 130).Turned(at.Angle);

        // Ten bananas start from nine places, so i % 9 sends the tenth back to the first hand. The
        // x values given to Moves run from -285 to 282 in steps of 63, the y values go round 35,
        // 101, 79 and 57, and the starts go round .3, .4 and .5, so the heap looks untidy but is
        // the same each time. The monkey lands at .7, together with the bounce sound.
        static Node InTheHeap() => Group("monkey", -540, Ground, 0, 0,
            [
                Friend("🐵", 0, Pose.Fall, 1, 0).Does(Pose.SitOnTheGround, .7f).Feels(Feeling.Surprised, .7f)
                    .Feels(Feeling.Laughs, 2.4f).Sounds("fx:bounce", .7f),
                .. Enumerable.Range(0, 10).Select(i => Pic("🍌", held[i % 9].X, held[i % 9].Y, 130)
                    .Moves(i * 63 - 285, 35 + i * 3 % 4 * 22, .3f + i % 3 * .1f, .4f).Turns(i * 77 % 180 - 90, .3f, .5f)),
            ]);
    }

    /// <summary>
    /// The wall is 660 high around the group's centre, so its top is at 330 and the roof, set at
    /// 325, overlaps it by 5. In the roof's path a negative y points up, which puts the peak at
    /// 515. The number plate reaches from 327 to 457 and so sits inside the roof. Where the house
    /// stands in a call, At replaces the -20 with 325, to bring the foot of the wall to about the
    /// ground of its group.
    /// </summary>
    static Node House(int number, float x, Color wall) => Group($"house {number}", x, -20, 0, 0,
        Box(0, 0, 640, 660, 26, wall.Lighter(.2f), wall),
        Cut("M -380 0 L 0 -190 L 380 0 Z", 30, "#E2704F", "#C2553A").At(0, 325),
        Panel("number", 0, 392, 130, 130, Color.Blue, Text($"{number}", 100, 0, 0, 120, 120, Color.White, weight: 800)));

    static readonly Sprite cape = "blanket";

    /// <summary>
    /// The joke needs both numbers: Mei says seven, but on the last page Jun knocks at six. Bear
    /// opens at 2.3, Jun is surprised at 3, and Mei comes with the cake at house seven at 3.6, so
    /// the mistake is seen before it is explained. While Jun runs he isn't in the telephone pose,
    /// so his phone is a picture of its own.
    /// </summary>
    public Node V3() => Story(
        ([("mei", "Hello, this is Mei. Is that Jun?"), ("jun tired", "Yes, it's me. Where are you?")],
            Call(
                OnPhone("mei"),
                Place.Kitchen,
                Friend("jun", 0, Pose.SleepInBed, 1.15f).Does(Pose.Phone, 2.4f).Feels(Feeling.Tired, 2.4f),
                Place.Bedroom)),
        ([("mei happy", "I'm at Grandma's. We have cake!"), ("jun hungry", "Cake? What number is the house?")],
            Call(
                Group("mei and the cake", 0, 0, 0, 0, Friend("mei", -130, Pose.Phone, 1.2f, 0), Pic("🍰", 230, 260, 270).Comes(1).Wobbles(8, 1.6f)),
                Place.Kitchen,
                OnPhone("jun").Feels(Feeling.Tired).Does(Pose.Jump, 2.4f).Feels(Feeling.Hungry, 2.4f).Does(Pose.Phone, 3.8f), Place.Bedroom)),
        ([("mei", "It's number seven. Run!"), ("jun effort", "I'm running! Don't eat it!")],
            Call(
                Group("mei and the house", 0, 0, 0, 0,
                    House(7, 0, "#FFD98A").At(0, 325),
                    Friend("mei", 0, Pose.Phone, 1.05f, 0).Does(Pose.PointUp, 1)),
                Place.Street,
                Group("jun and his cape", 0, 0, 0, 0,
                    Pic(cape, -190, 260, 330).Turned(-24).Wobbles(-34, .3f).Wobbles(-34, 1.2f).Wobbles(-34, 2.1f).Wobbles(-34, 3).Wobbles(-34, 3.9f),
                    Friend("jun", 0, Pose.Run, 1.15f, 0).FacingRight(),
                    Pic("📱", 178, 395, 90)),
                Place.Park)),
        ([("jun happy", "Here I am! Where is the cake?"), ("bear tired", "Sorry, wrong number!")],
            Page(Place.Street,
                House(6, -160, "#B9DDF7"),
                House(7, 590, "#FFD98A"),
                Friend("jun", -640, Pose.Knock).Does(Pose.Head, 3).Feels(Feeling.Surprised, 3),
                Friend("bear", 30, Pose.OpenADoor, .88f, wears: "nightcap").Comes(2.3f),
                Friend("mei", 590, Pose.Hold, holds: "🍰").Comes(3.6f).Feels(Feeling.Laughs, 3.6f))));

    /// <summary>
    /// The order decides where each card lies in V4, and the names are what answerList there refers
    /// to, so a renamed word must be changed in both.
    /// </summary>
    static readonly (string Name, Sprite Picture)[] words =
        [("number", "🔢"), ("zero", "0️⃣"), ("call", "pip calls"), ("answer", "grandma answers"), ("wrong", "❌")];

    /// <summary>
    /// The first six lines are told over six pages, and the last five are questions answered on the
    /// cards. C2_L10_V4 counts pages from zero and rings at 4 and answers at 5, so a page put in
    /// before those would move the sounds to the wrong picture.
    /// </summary>
    public Node V4()
    {
        // The answers follow the order of the five questions that end the telling below: "Four is
        // a …" is the second question, and its answer is the second entry, "number".
        var part = new C2_L10_V4 { introSectionCount = 5, answerList = ["call", "number", "answer", "wrong", "zero"], rightAudio = "fx:right" };
        Tell(part,
            ("grandma", "This is my telephone."),
            ("grandma", "What's your number? This is my number."),
            ("grandma happy", "Zero is a number, too."),
            ("grandma", "I'm calling my friend. One, zero, two."),
            ("grandma", "Listen! The phone is ringing."),
            ("grandma happy", "My friend answers!"),
            ("grandma", "You want to talk to me. What do you do?"),
            ("grandma", "Four is a …"),
            ("grandma", "Ring, ring! What do you do?"),
            ("grandma", "Two, four, three? No, no! That's …"),
            ("grandma", "No cake for Fox! How many cakes?"));
        static Node Kitchen(params IEnumerable<IPiece?> with) => Page(Place.Kitchen, with);
        // Made anew on each call, because two pages show the telephone and just one of them shakes
        // it.
        static Node OldPhone() => Pic("☎️", 240, 60, 560);
        var keys = Phone(320, 60);
        keys["display"].Get<Label>()!.Text = "1 0 2";
        // The digits here are the ones on the display without the spaces, since each character
        // must name a key.
        foreach (var (i, digit) in "102".Index())
        {
            keys[$"key {digit}"]["right"].Show();
            // The keys light one after another: 1 from 1.4 to 1.8, 0 from 1.9 to 2.3, and 2 from
            // 2.4 to 2.8. Grandma lifts the phone to her ear at 3, when the last key is dark
            // again.
            keys[$"key {digit}"]["right"].Appears(1.4f + i * .5f).Leaves(1.8f + i * .5f);
        }
        // It dances on the table.
        var ringing = OldPhone();
        // Six swings to alternating sides begin at 1.8, a quarter apart, and each lasts .2, so one
        // ends before the next begins. The 1.8 is also what C2_L10_V4 passes to HeardOut before it
        // switches the ringing on.
        for (var i = 0; i < 6; i++) ringing.Turns(i % 2 == 0 ? -9 : 9, 1.8f + i * .25f, .2f).Bobs(i % 2 == 0 ? -40 : 40, 45, 1.8f + i * .25f, .12f);
        // The sixth swing ends at 3.25 with the telephone leaning by 9, so it has to be set
        // upright again.
        ringing.Turns(0, 3.4f, .1f);
        // Three cards lie above and two below. The x values are -170, 230 and 630, then 30 and
        // 430, because the lower row is shifted by 200 to stay centred under the upper one. Each
        // card carries the word as its node name.
        var panel = Later(Kitchen(
            [
                Friend("grandma", -720, Pose.Point),
                .. words.Select((a, i) => Panel(a.Name,
                    -170 + i % 3 * 400 + i / 3 * 200,
                    i < 3 ? 255 : -95,
                    360, 320, Color.White,
                    RightMark(360, 320),
                    Pic(a.Picture, 0, 42, 215),
                    Text(a.Name, 70, 0, -105, 330, weight: 800),
                    WrongSign(170))),
            ]));
        // The six pages come in the order of the first six lines, then the cards, then the two
        // sound holders. Both holders are assigned to the part in passing and must be there, since
        // the part fetches their speakers without a null check. They start disabled because
        // PlayOnShow would otherwise let them sound too early.
        return Scene(part,
            Kitchen(
                Table(240, Ground, 660, 165),
                OldPhone(),
                Pic("💨", 160, 250, 220).Moves(420, 420, .8f, 1.2f).Leaves(2),
                Friend("grandma", -360, Pose.Wave, 1.1f).Does(Pose.Sneeze, 1.4f)),
            Kitchen(
                Friend("grandma", 120, Pose.Cheer, .95f),
                Panel("paper", 120, 335, 760, 230, "#FFF6E0", Text("5 2 0", 190, 0, 0, 720, weight: 800)).Wobbles(3, 1)),
            Kitchen(
                Friend("grandma", 160, Pose.Wave, 1.2f),
                Oval(160, 130, 470, 600, Color.Clear).Edged(80, "#3D9BFF").Shaded(12).Comes(.4f)),
            Kitchen(Friend("grandma", -330, Pose.Point, 1.1f).Does(Pose.Phone, 3), keys),
            Kitchen(Table(240, Ground, 660, 165), ringing, Friend("grandma", -460, Pose.Listen, 1.1f).Does(Pose.Ears, 2.2f)),
            Call(
                OnPhone("grandma", 1.1f).Does(Pose.Cheer, 2.4f).Does(Pose.Phone, 3.4f),
                Place.Kitchen,
                Friend("👵🏼", 0, Pose.Water, 1.1f).Does(Pose.Phone, 1),
                Place.Garden),
            panel,
            part.askTransform = Group("ringing", 0, 0, 0, 0, new Speaker { Clip = ring, PlayOnShow = true, Enabled = false }),
            part.answerTransform = Group("answering", 0, 0, 0, 0,
                new Speaker { Clip = Spoken("Hello! Who is there?", "owl"), PlayOnShow = true, Enabled = false }));
    }

    /// <summary>
    /// One row holds everything about a friend, and the part's lists are all drawn from these rows,
    /// so question, face, place and reply share one index. A new friend needs only a new row. The
    /// number is written as bare digits, and its spoken form comes from Numbers.Digits.
    /// </summary>
    public Node V5()
    {
        (string Who, string Name, string Number, string Reply, Place Place, Node[] Around)[] friends =
        [
            ("fox", "Fox", "231", "Hello, this is Fox! Do you have a cake?", Place.Kitchen, [Pic("plain-bowl", 175, -170, 150)]),
            ("rabbit", "Rabbit", "405",
                "Hello, this is Rabbit! I'm in the garden.", Place.Garden,
                [.. SideBySide(5, 115).Select(x => Pic("🥕", x, -215, 130))]),
            ("bear", "Bear", "670", "Aaah! This is Bear. I'm in bed.", Place.Bedroom, [Pic("blanket", 0, -200, 370)]),
            ("mouse", "Mouse", "918", "Hello, this is Mouse! I have cheese!", Place.Room, [Pic("🧀", 0, -195, 290)]),
            ("grandpa", "Grandpa", "352", "Hello, this is Grandpa. Who are you?", Place.LivingRoom, [Pic("☕", 180, -190, 130)]),
            ("panda", "Panda", "846",
                "Hello, this is Panda! Come and play!", Place.Playground,
                [Pic("⚽", 175, -205, 130).Bobs(0, 150, .4f).Bobs(0, 150, 1.2f).Bobs(0, 150, 2)]),
        ];
        var phone = Phone(440);
        // The window opens with the first friend's face. Later faces are put into this same
        // picture by the part.
        var face = Pic(Role.Of(friends[0].Who).Head, 0, 0, 400);
        // The first sprite is null because Fox is already in the window. After question n the part
        // takes sprite n + 1: once Fox has answered, entry 1 brings Rabbit's head. After the sixth
        // friend there is no entry 6, and the face stays as it is.
        var part = new C2_L10_V5
        {
            _phonedials = KeysOf(phone),
            _dialAudios = Tones(),
            _curNumberTxt = phone["display"].Get<Label>(),
            img = face.Get<Picture>(),
            sprites = [null, .. friends.Skip(1).Select(f => Role.Of(f.Who).Head)],
            there = [.. friends.Select(f => Later(Group(f.Name, 0, 0, 550, 550,
                [
                    new Mask { Radius = 40 },
                    Group("place", 0, 0, 978, 550, new Backdrop(f.Place)),
                    Friend(f.Who, 0, Pose.Phone, f.Who == "mouse" ? .85f : .76f, f.Who == "mouse" ? -120 : -250),
                    .. f.Around,
                ])))],
            problems = [.. friends.Select((f, i) => Ask($"{(i == 0 ? "What's your number, Fox?" : $"Call {f.Name}!")} {Numbers.Digits(f.Number)}.", f.Number))],
            _callResults = [.. friends.Select(f => new CallResult
            {
                right_restxt = f.Reply,
                right_resAudio = Spoken(f.Reply, f.Who),
                wrong_restxt = "Sorry, wrong number!",
                wrong_resAudio = Spoken("Sorry, wrong number!"),
            })],
        };
        // The places come after the face so that the friend who answers covers it while shown.
        // Glass and places are 550 wide in a window of 620, which leaves a frame of 35 on each
        // side.
        return On(Place.Garden,
            Scene(part,
                Panel("window", -380, 60, 620, 620, Color.White,
                [
                    Group("glass", 0, 0, 550, 550, new Shape { Color = "#CDEBFF", Radius = 40 }),
                    face,
                    .. part.there,
                ]),
                phone));
    }

    // Each word calls somebody onto the hills.
    public Node V6() => ReadTheCard(
    [
        (new("zero", "0️⃣", "Zero cakes! Sorry, Fox!", ""), Friend("fox", -440, Pose.Hold, .68f, holds: "plain-bowl").Feels(Feeling.Sad)),
        (new("number", "🔢", "It's my number. Call me!", ""), Pic("🔢", -185, -250, 200)),
        (new("call", "pip calls", "Pip wants to call Grandma.", ""), Friend("pip", 60, Pose.Phone, .78f)),
        (new("answer", "grandma answers", "Grandma can answer the phone.", ""), Friend("grandma", 310, Pose.Phone, .66f)),
        (new("wrong", "❌", "Two and two is ten? Wrong!", ""),
            Panel("sum", 565, -215, 230, 200, "#2F7D5C", Text("2+2=10", 54, 0, 25, 220, 80, Color.White, weight: 800), Pic("❌", 0, -50, 80))),
        (new("ring", "phone rings", "Ring, ring! Good morning, Bear!", ""), Friend("bear", 820, Pose.WakeUp, .64f)),
    ]);

    // It rings somewhere in the dark.
    public Node V7() => SearchWithTorch(
    [
        new("phone", "☎️", "Hello? Here I am!", "Ring, ring! Where is the phone?"),
        new("three", "3️⃣", "It's a three.", "One, two, … and then? Find it."),
        new("zero", "0️⃣", "It's a zero.", "No bananas! Which number is that?"),
        new("seven", "7️⃣", "It's a seven.", "Find the number of Grandma's house."),
        new("ten", "🔟", "It's a ten.", "Five and five! Which number is it?"),
    ], Place.Bedroom).Placed(
        ("phone", -650, -190, 310),
        ("three", -300, 215, 230),
        ("zero", -60, -130, 220),
        ("seven", 330, 150, 220),
        ("ten", 730, -110, 240)).Lying(Group("dark things", 0, 0, 0, 0,
            // One stands on a shelf, one lies in a basket without bananas, and one is on a house.
            Scenic.Box(-300, 90, 380, 26, 13, "#6B4A78"),
            ShadowOf("🧺", 340).At(-60, -215),
            ShadowOf("🏡", 520).At(360, 200)));

    // Everybody has something to do with numbers, and the telephone rings.
    public Node V8()
    {
        // These local functions return new nodes each time, because a thing is needed once at rest
        // and once more in action.
        static Node Number(Sprite number, float x, float y, float size = 190) => Pic(number, x, y, size);
        static Node Telephone() => Pic("☎️", -185, -110, 180);
        static Node Sum(string line) => Panel("sum", 660, 290, 340, 240, "#2F7D5C",
            Text(line, 66, 0, 30, 300, 90, Color.White, weight: 800),
            Pic("❌", 0, -55, 100));
        // The ducks must stay three, since "Count the little ducks" is answered by "three".
        static Node Ducks() => Group("ducks", 545, -275, 0, 0, SideBySide(3, 110).Select(x => Pic("🐥", x, 0, 120)));
        // The second text of each question has to be the name of one of the Playing entries. Ten
        // questions share six entries, so four of them are asked for twice, and their pictures
        // must fit both questions: the monkey's zero also ends "Two, one, …". AsOne joins things
        // that rest together, such as Grandma and her telephone, into the single node that Playing
        // takes first.
        return Closing(new CardQuizPart().LooksFor(Place.LivingRoom, [Host(), Table(-185, Ground, 210, 160)],
            [
                Playing("answer", -290, -120, 390, 430,
                    AsOne(Friend("grandma", -360, Pose.Stand, .66f), Telephone()),
                    Friend("grandma", -360, Pose.Phone, .66f).Feels(Feeling.Happy),
                    Telephone().Wobbles(9, .05f, .08f).Wobbles(9, .35f, .08f)),
                Playing("call", 40, -160, 210, 360,
                    Friend("pip", 40, Pose.Hold, .74f, holds: "📱"),
                    Friend("pip", 40, Pose.Phone, .74f),
                    Pic("🦊", 170, 200, 140).Comes(.3f)),
                Playing("zero", 275, -20, 210, 640,
                    AsOne(Friend("🐵", 275, Pose.Hold, .66f, holds: "plain-bowl").Feels(Feeling.Sad), Number("0️⃣", 275, 210)),
                    Friend("🐵", 275, Pose.Shoulders, .66f).Feels(Feeling.Cries),
                    Number("0️⃣", 275, 210).Bobs(0, 50, .1f)),
                Playing("three", 545, -100, 330, 460,
                    AsOne(Number("3️⃣", 545, 40), Ducks()),
                    Number("3️⃣", 545, 40).Bobs(0, 60, .1f),
                    Ducks().Bobs(0, 70, .1f, .2f).Bobs(0, 70, .8f, .2f)),
                Playing("wrong", 660, 290, 340, 240, Sum("2+2=10"), Sum("2+2=10").Wobbles(7, .1f).Wobbles(7, .7f)),
                Playing("numbers", 845, -110, 200, 210, Number("🔢", 845, -110, 210), Number("🔢", 845, -110, 210).Turns(360, .1f, .7f)),
            ],
            ("Ring, ring! Who can answer?", "answer"),
            ("The monkey has no bananas. How many?", "zero"),
            ("Pip wants to talk to Fox.", "call"),
            ("Two and two is ten? No! That's …", "wrong"),
            ("One, two, … What comes now?", "three"),
            ("One, two, three, four! What are they?", "numbers"),
            ("Two, one, … What comes last?", "zero"),
            ("It's for you, Grandma! Say hello!", "answer"),
            ("Count the little ducks. How many?", "three"),
            ("Look at the green board! Oh no, it's …", "wrong")).Bare(), Grows.Cake)
            .Ends("pip", "Thank you, Grandma! Blow, Fox, blow!");
    }
}

/// <summary>What one does with a telephone: "pip calls", "grandma answers"; and "phone rings".</summary>
static class OnThePhone
{
    /// <summary>
    /// The runtime calls this before the module's other static fields and methods are first used,
    /// so the names are registered before words or a scene asks for them.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint("grandma answers", 512, canvas =>
        {
            // A square of 500 with corners of 250 is a circle. The clip must come before Clear,
            // which then colours just the disc and leaves the corners as they were; the figure is
            // cut to it as well.
            canvas.ClipRoundRect(new(new(6, 6, 506, 506), 250), antialias: true);
            canvas.Clear((Color)"#FFE3A3");
            Actor.Paint(canvas, new(270, -20, 270, 880), "grandma", Pose.Phone);
        });
        // This one is put together from nodes instead of drawn on the canvas. The fourth key, i ==
        // 3, is yellow as if pressed, and Pip is turned to the right because the phone stands on
        // that side of him.
        Sprite.Paint("pip calls", 512, () => Group("", 0, 0, 512, 512,
            Box(105, 0, 280, 490, 46, "#6F82D6", "#4A5AA8"),
            Box(105, 170, 220, 80, 20, "#E8FFF1"),
            Group("keys", 105, 0, 0, 0,
                InRows(9, 3, 76, 82, 0, -40).Select((at, i) => Box(at.X, at.Y, 62, 66, 18, i == 3 ? Color.Yellow : Color.White))),
            Friend("pip", -130, Pose.Point, .95f, -250).FacingRight()));
        // Two arcs on each side, at 205 and 240 from the middle. Multiplying by side mirrors them,
        // so the inner left arc runs from -205 to -205 and bends out towards -231.
        Sprite.Paint("phone rings", 512, () => Group("", 0, 0, 512, 512,
            [
                Pic("☎️", 0, -30, 380).Turned(12),
                .. new[] { -1, 1 }.SelectMany(side => new[] { 205, 240 }.Select(far =>
                    Stroke($"M {side * far} -150 Q {side * (far + 26)} -90 {side * far} -30", 16, Color.Orange))),
            ]));
    }
}
