using static Kestova.Camps.Houses;
using static Kestova.Camps.Ways;

namespace Kestova.Camps;

/// <summary>The test of camp 6: a walk through the town, from the post office to the market.</summary>
public sealed class C6_L25 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Camp 6 test", "🏆");

    public override Place[] Places => [Place.Street];

    public override string[] Hosts => ["mouse", "fox"];

    public Node V0() => Test(
        TestTap(Place.Street,
            Staging.Bus, "Mouse shows her cousin the town. Which building is it?",
            [
                ("bank", Bank),
                ("hospital", Hospital),
                ("cinema", Cinema),
                ("post office", PostOffice),
                ("shop", Shop),
                ("museum", "museum with a mammoth"),
                ("library", "library"),
            ],
            ("You can buy stamps here.", "post office"),
            ("They have X-rays and a lot of beds.", "hospital"),
            ("You can borrow books here.", "library"),
            ("The mammoth stands in the first room.", "museum"),
            ("It's dark, and the film begins.", "cinema")),
        TestTap(Place.Park,
            Staging.Balloons, "Who can help?",
            [
                ("vet", "👩🏻‍⚕️"),
                ("dentist", "dentist"),
                ("lifeguard", "lifeguard"),
                ("mechanic", Jobs.Mechanic),
                ("waiter", "waiter"),
                ("gardener", "👩🏻‍🌾"),
            ],
            ("She can help a sick cat.", "vet"),
            ("My tooth hurts!", "dentist"),
            ("He fixes the number five bus.", "mechanic"),
            ("The waves are high, and Jun is far out.", "lifeguard"),
            ("Can we order, please?", "waiter")),
        Table(),
        TestTap(Place.Market,
            Staging.Market, "How much is it? Listen to the numbers!",
            [.. new[] { 13, 30, 15, 50, 14, 40 }.Select(p => ($"${p}", (Sprite)$"price ${p}"))],
            ("The trainers are thirty dollars.", "$30"),
            ("The purse is fifteen.", "$15"),
            ("How much is the statue? It's fifty dollars!", "$50"),
            ("Thirteen for the slippers.", "$13"),
            ("These sandals are forty dollars.", "$40")),
        On(Place.Street,
            TestYesNo(
                ("shop-door-closed", "The shop is closed. Is that right?", true, "Look at the red sign. It's closed."),
                ("basket-of-apples", "This basket is empty.", false, "No, it's full of apples."),
                ("bear in a tiny hat", "The hat is too small.", true, "Yes, it's much too small for Bear."),
                (Doing("owl", Pose.Sleep), "It's very noisy here.", false, "No, it's quiet. Owl is asleep."),
                ("a diamond for $9000", "It's cheap.", false, "Nine thousand dollars? It's expensive!"))),
        Way(),
        TestTap(Place.SchoolYard,
            Staging.Signs, "Look at the signs!",
            [("no running", "no/🏃🏻"), ("stop", "🛑"), ("no swimming", "no/🏊🏻"), ("helmet", "bike-helmet"), ("quiet", "🤫"), ("bin", "🚮")],
            ("You mustn't run.", "no running"),
            ("You must whisper here.", "quiet"),
            ("Litter goes this way.", "bin"),
            ("You must wear this on your head.", "helmet"),
            ("The crocodile wants a friend. You mustn't swim!", "no swimming"),
            ("You must wait at this red sign.", "stop")),
        Answers(),
        On(Place.Station,
            TestType([
                new("shop", Shop, "", "Here we buy milk."),
                new("bus", "🚌", "", "It's long, and it has the number five."),
                new("taxi", "🚕", "", "It's yellow, and it's stuck in the traffic jam."),
                new("bank", Bank, "", "We take coins and notes to this building."),
            ])),
        On(Place.Kitchen,
            TestDial(new Contact("👩🏻‍🚒", "119", "Call 119!", "We're coming!"),
                new("grandma", "4072", "Grandma has 4 0 7 2.", "Hello, darling!"),
                new("👩🏻", "883", "The help desk is 8 8 3.", "How can I help you?"),
                new("mouse", "5619", "The dentist's number is 5 6 1 9.", "Squeak! Open wide!"))),
        Tools(),
        On(Place.Hills, WithIntro(TestOrder(
            [
                ("cheap", "cheap kite"),
                ("near", Ways.Near),
                ("full", Drinks.Glass("#FF8A3D")),
                ("get off", "get off"),
                ("closed", "shop-door-closed"),
                ("far", Far),
                ("expensive", "expensive kite"),
                ("open", "shop-door-open"),
                ("get on", "get on"),
                ("empty", Drinks.Empty),
            ],
            anyOrder: true,
            ("Cheap and … what? Tap both!", "cheap,expensive"),
            ("One house is here, and one is on the horizon.", "near,far"),
            ("Two glasses! Mouse drinks only one.", "full,empty"),
            ("The bus stops. Some go in, some come out.", "get on,get off"),
            ("Monday: \"Come in!\" Sunday: \"Come back tomorrow!\"", "open,closed")), "Everything has an opposite. Find two each time!")),
        Pointing());

    // What is ordered comes onto the table, whatever end of it the card is dropped on.
    static Node Table()
    {
        (string Name, Sprite Picture)[] dishes =
        [
            ("fried rice", "fried-rice"),
            ("soup", "soup"),
            ("honey", "🍯"),
            ("dumplings", "🥟"),
            ("tea", "🍵"),
            ("lemonade", "🥤"),
            ("butter", "🧈"),
            ("dessert", "🍨"),
        ];
        (string Line, int One, int Other, string[] Guests)[] orders =
            [
                ("Fried rice and tea, please!", 0, 4, ["panda"]),
                ("Can I have soup and a lemonade?", 1, 5, ["fox"]),
                ("We need a jar of honey and some butter.", 2, 6, ["bear", "pip"]),
                ("Dumplings for me, and a dessert for him!", 3, 7, ["mei", "jun"]),
            ];
        var part = new C6_L25_V3 { dragMode = ITemDragDropMode.SlotItemShow, trueMaxCount = 2, isRelated = true };
        part.problems = [.. orders.SelectMany(o => new[] { o.One, o.Other }).Select(dish => new Question { _answer = $"{(char)('a' + dish)},t" })];
        part.dragItems = [.. dishes.Select((d, i) => new Card { _identifier = $"{(char)('a' + i)}", _sprite = d.Picture })];
        part.dragItemList = [.. dishes.Select((d, i) => DragCard($"{i}", 186, 186, d.Picture))];
        var table = Group("table", 0, 90, 1100, 460, new Shape { Color = Color.Clear });
        (part.slotItems, part.slotItemList) = ([new() { _identifier = "t" }], [table]);
        part._relatedParent = Group("orders",
            0, 0, 0, 0,
            orders.Select(o => Later(Group(o.Line,
                0, 0, 0, 0,
                [
                    .. dishes.Select((d, i) => Later(Pic(d.Picture, i == o.One ? -170 : 170, 165, 240, new Springy()))),
                    .. o.Guests.SelectMany((who, i) => Guest(who, i == 0 ? -650 : 650)),
                ]))));
        return WithIntro(
            Asked(part,
                [.. orders.Select(o => o.Line)],
                [
                    new Backdrop(Place.Restaurant),
                    Kit.Table(0, -150, 1040, 210, "#FFF3D6"),
                    part._relatedParent,
                    table,
                    .. part.dragItemList.Select((card, i) => Home(card, SideBySide(8, 216).ElementAt(i), -260)),
                ]),
            "Good evening! Bring two things to the table each time.");
    }

    static Node[] Guest(string who, float x) =>
        [Flat("stool", x, -92, 190, 124, "#E0A878", 24), Friend(who, x, Pose.Sit, .9f, -150).Feels(Feeling.Hungry)];

    // Mouse stands at the lower end of the street.
    static Node Way()
    {
        (string Name, Sprite Picture, float X, float Y)[] places =
        [
            ("shop", Shop, -250, -190),
            ("bank", Bank, -250, 30),
            ("cinema", Cinema, -250, 250),
            ("post office", PostOffice, 430, -190),
            ("park", "⛲", 430, 30),
            ("hospital", Hospital, 430, 250),
            ("station", Station, 90, 320),
        ];
        (string Line, string Answer)[] ways =
        [
            ("Go straight ahead to the end.", "station"),
            ("It's near you, on the left.", "shop"),
            ("It's opposite the bank.", "park"),
            ("It's far, and it's on the right.", "hospital"),
            ("Walk past the bank. It's the next house on the left.", "cinema"),
        ];
        var part = new TestOneTapPart2 { _Answers = [.. ways.Select(w => w.Answer)] };
        return WithIntro(
            Asked(part,
                [.. ways.Select(w => w.Line)],
                [
                    new Backdrop(Place.Hills),
                    Flat("meadow", 0, 0, 1960, 1100, "#A9DE86", 0),
                    FromAbove(90, -120, 190, 860),
                    Pic("pond", -690, -60, 380),
                    Pic("🌲", -790, 200, 230),
                    Pic("🌳", -560, 290, 210),
                    Pic("🌲", 800, 60, 240),
                    Pic("🌳", 760, -210, 230),
                    Pic("🌷", 690, 290, 130),
                    .. places.Select(p => Findable(p.Name, p.Picture, p.X, p.Y, 210).Calls(part.OnCardClick)),
                    Friend("mouse", 90, Pose.Hold, .75f, -345, "🗺️"),
                ]),
            "Mouse can see the whole street. Show her the way!");
    }

    // After five questions the answers change.
    static Node Answers()
    {
        (string Line, string Answer)[] asked =
        [
            ("Would you like some tea?", "Yes, please."),
            ("How much is the kite?", "It's twelve dollars."),
            ("Whose keys are these?", "They're mine."),
            ("Excuse me, where is the bank?", "It's on the right."),
            ("What does she do?", "She is a firefighter."),
            ("How do you get to school?", "I go by bus."),
            ("What's the matter?", "My foot hurts."),
            ("Can I have a stamp, please?", "Here you are."),
            ("What are those?", "Those are mangoes."),
            ("Can I speak to Fox, please?", "One moment, please."),
        ];
        int[] places = [2, 4, 0, 3, 1];
        var part = new C6_L25_V8 { _Answers = [.. asked.Select(a => a.Answer)], _spilits = [4, 9] };
        part._groupParent = Group("answers", 0, 0, 0, 0, asked.Chunk(5).Select((group, g) =>
        {
            var cards = Group($"group {g}", 0, 0, 0, 0, group.Select((a, i) =>
            {
                var card = WordCard(a.Answer, 620, 150, -115 + places[i] % 2 * 660, 290 - places[i] / 2 * 195);
                card["face"]["text"].Get<Label>()!.FontSize = 62;
                return card.Calls(part.OnCardClick);
            }));
            return g == 0 ? cards : Later(cards);
        }));
        return WithIntro(
            Asked(part, [.. asked.Select(a => a.Line)], new Backdrop(Place.LivingRoom), Friend("fox", -720, Pose.Think), part._groupParent),
            "What do you say? Find the answer.");
    }

    static Node Tools()
    {
        string[] then =
        [
            "Psssh and bang! They work together.",
            "The rose has no fever today.",
            "\"How do you feel, Grandpa?\" \"Fast!\"",
            "Please don't mix them up!",
        ];
        return On(Place.Playground, By(new C6_L25_V11 { contentList2 = then, clipList2 = Spoken(then) }, () => TestPairs(
            ("The firefighter and the builder get ready.", [("🧯", Jobs.Firefighter), ("🔨", Jobs.Builder)]),
            ("The doctor and the gardener start early.", [("🌡️", "👩🏻‍⚕️"), ("watering-can #3D9BFF", "👩🏻‍🌾")]),
            ("Grandpa and the reporter go for a walk.", [("walking-stick", "👴🏻"), ("🎤", "👩🏻‍🦱")]),
            ("The hairdresser and the waiter have customers.", [(Salon.Comb, Salon.Hairdresser), (Drinks.Menu, "waiter")]))));
    }

    // First the small word, and then the thing.
    static Node Pointing()
    {
        (string Word, Sprite? Picture)[] cards =
        [
            ("this", null),
            ("that", null),
            ("these", null),
            ("those", null),
            ("peach", "🍑"),
            ("mango", "🥭"),
            ("keys", Belongings.Keys),
            ("glasses", "👓"),
            ("stamps", "stamp 🌷"),
        ];
        (string Line, string Word, string Thing)[] asked =
        [
            ("One peach lies in my hand.", "this", "peach"),
            ("The keys are on the roof!", "those", "keys"),
            ("I hold ten stamps.", "these", "stamps"),
            ("One mango, high in the tree.", "that", "mango"),
            ("Whose glasses are on my nose?", "these", "glasses"),
        ];
        int Number(string name) => Array.FindIndex(cards, c => c.Word == name);
        var part = new C6_L25_V13 { spilitindex = 4, m_Answer = [.. asked.Select(a => $"{Number(a.Word)},{Number(a.Thing)}")] };
        part.CardList = [.. cards.Select((c, i) =>
        {
            if (c.Picture is null) return Named($"{i}", WordCard(c.Word, 310, 150, 195 + (i - 1.5f) * 350, 270)).Calls(part.OnCardClick);
            var card = CardNode($"{i}", 256, 270, 195 + (i - 6) * 284, -60);
            card["face"].ShowFace(c.Picture, "");
            return card.Calls(part.OnCardClick);
        })];
        return WithIntro(
            Asked(part, [.. asked.Select(a => a.Line)], [new Backdrop(Place.Market), Friend("grandma", -740, Pose.Point), .. part.CardList]),
            "First this, that, these or those. Then the thing!");
    }
}
