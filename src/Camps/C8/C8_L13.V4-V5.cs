/*
 * Builds two quizzes about what was bought and seen, and the goodnight scene after them. V4 tells
 * sixteen things, as many as the numbers that C8_L13_V4 gives to its grid, and asks about eight;
 * just those eight have a second page, and the others have null. V5 tells the twelve photos of an
 * album and asks about six of them. What is wrapped in its local Then stays hidden while the
 * photos are told and comes when they're asked about. When V5 is through, its nextquiz leads to
 * Asleep.
 */
namespace Kestova.Camps;

// What they bought, and their album.
public sealed partial class C8_L13
{
    /// <summary>
    /// The counterpart of Aboard for those on firm ground: size and height are fixed, so that
    /// friends on different pages stand on the same line. V4 and V5 both use it, and a change to
    /// 1.45 or -530 moves them all. Whoever sits, climbs, rows or needs another size is made with
    /// Friend directly. It gives back the Friend, so a feeling can still be added behind it.
    /// </summary>
    static Node Stands(string who, float x, Pose pose, Sprite? holds = null) => Friend(who, x, pose, 1.45f, -530, holds);

    // In each harbour one sees who bought what.
    public Node V4() => AskedPages.Of(new C8_L13_V4(), Place.LivingRoom,
        ("We bought a present in every harbour. What did we buy?", At(new(Place.Sea, Mood.Evening), [], 60, [.. Bought(4), Aboard("panda", 200, Pose.Wave, 1.4f)])),
        [
            ("fan", "In Japan I bought a fan.", View(Place.Mountains, Mood.Evening, 1.3f, OnPole(Japan, 640, 240, 420), Friend("panda", -130, Pose.Wave, 1.6f, -560).FacingRight().Feels(Feeling.Happy),
                Pic("🪭", 170, 30, 480).Wobbles(20, .3f).Wobbles(20, .9f)),
                View(Place.Mountains, Mood.Evening, 1.2f, Friend("panda", -330, Pose.Wave, 1.4f, -430).FacingRight().Feels(Feeling.Surprised), Pic("🪭", -60, 60, 400).Wobbles(20, .2f).Wobbles(20, .8f),
                    Pic("👒", -330, 380, 300).Moves(-1200, 480, .5f, .8f), Friend("mouse", 330, Pose.Fly, 1.3f, -230).Feels(Feeling.Scared).Moves(640, -60, .2f, .9f))),
            ("fish flag", "In Japan fish fly in the wind.",
                View(Place.Hills, Mood.Evening, 1.3f, Flat("pole", -62, -360, 46, 420, "#A9704A", 10), Pic("🎏", 270, 90, 960).Wobbles(8, .3f), Stands("mei", -500, Pose.PointUp)), null),
            ("bread", "In France Fox bought bread.", Page(Place.Street, Mood.Night, Pic(Tower, 560, 110, 860), Friend("fox", -180, Pose.Carry, 1.5f, -430, "🥖")), null),
            ("perfume", "Zarir bought perfume. It's very strong!",
                View(Place.ShipDeck, Mood.Evening, 1.2f, Stands("zarir", -260, Pose.Hold, "🧴"), Pic("💨", 130, 130, 330), Stands("bear", 540, Pose.Nose)), null),
            ("pan", "In Italy Bear bought a pan.", View(Place.Market, Mood.Evening, 1.3f, Friend("bear", -100, Pose.Hold, 1.5f, -500).Feels(Feeling.Proud),
                Pic(PizzaPan, 60, -130, 480).Wobbles(10, .3f).Wobbles(10, 1.2f), OnPole(Italy, 680, 260, 300)), null),
            ("ice cream", "We bought ice cream for Grandma.",
                Page(Place.Sea, Mood.Evening, Sea(Mood.Evening, -110), Pic("🍨", 130, -40, 760).Floating().Moves(460, -20, .3f, 4), Friend("fox", -480, Pose.Row, 1.35f, -380),
                Waves(Mood.Evening)),
                View(Place.Beach, Mood.Day, 1.2f, Stands("grandma", -300, Pose.Shrug), Pill("puddle", 330, -330, 620, 110, "#FFE3EE"), Pic("plain-bowl", 330, -190, 460), Pic("💧", 560, -330, 130))),
            ("clock", "Rabbit's clock has a bird in it.",
                View(Place.Forest, Mood.Night, 1.3f, Pic("soft light", 220, 40, 1300), Stands("rabbit", -420, Pose.Ears), Pic("cuckoo-clock", 220, 40, 900).Floating(),
                    Pic("🐦", 460, 260, 230).Comes(.6f)), null),
            ("pretzel", "This pretzel comes from Germany.",
                Page(Place.Market, Mood.Snow, Friend("fox", -200, Pose.Eat, 1.4f, -430, "🥨"), Pic("🥨", 270, -210, 440), OnPole(Germany, 680, 260, 300)),
                Page(Place.Bedroom, Pic("🥨", 60, 0, 900).Floating().Wobbles(5, .4f), Friend("🐁", 60, Pose.SitOnTheGround, 1, -90).Floating().Feels(Feeling.Yummy)).Bare()),
            ("cactus", "In Italy we bought a cactus. Ouch, thank you!",
                View(Place.Garden, Mood.Evening, 1.3f, Stands("mei", -380, Pose.Jump).Feels(Feeling.Surprised), Pic("🌵", 200, -60, 760), OnPole(Italy, 700, 240, 300)), null),
            ("drum", "In Germany we bought a drum.", Page(Place.Forest, Mood.Evening, OnPole(Germany, 620, 240, 330), Stands("bear", -60, Pose.Drum),
                Friend("🐐", -620, Pose.Dance, 1, -400), Pic("🎵", -380, 260, 230)),
                Page(Place.ShipDeck, Mood.Night, Stands("bear", 0, Pose.Drum), Friend("🦀", -560, Pose.Dance, 1.1f, -400), Friend("🐧", 560, Pose.Dance, 1.1f, -400))),
            ("cow bell", "This bell is from France. The cow can hear it!",
                View(Place.Farm, Mood.Day, 1.2f, OnPole(France, 720, 240, 300), Stands("fox", -560, Pose.PointUp), Pic("🔔", -280, 300, 330).Wobbles(22, .1f).Wobbles(22, .8f),
                Friend("🐄", 1100, Pose.Run, 1.2f, -400).Moves(200, -400, .3f, 1.2f)), null),
            ("carpet", "The carpet can't fly. We tried!",
                Page(Place.Desert, Mood.Evening, Pic("🕌", 500, 130, 760).Floating(),
                Flat("carpet", 0, -320, 1200, 190, "#D93A52", 20).With(Flat("edge", 0, 0, 1120, 130, "#FFC93C", 14), Flat("middle", 0, 0, 1040, 90, "#B3263F", 10)),
                Friend("fox", 0, Pose.SitOnTheGround, 1.2f, -320).Feels(Feeling.Sad)),
                Page(Place.LivingRoom, Flat("carpet", 0, -360, 1400, 210, "#D93A52", 20).With(Flat("edge", 0, 0, 1310, 150, "#FFC93C", 14), Flat("middle", 0, 0, 1220, 106, "#B3263F", 10)),
                    Friend("fox", -200, Pose.SitOnTheGround, 1.3f, -340).Feels(Feeling.Asleep), Friend("🐈", 360, Pose.Sleep, 1.3f, -340))),
            ("tea", "In Japan we bought green tea.", View(Place.Mountains, Mood.Snow, 1.2f, Friend("owl", -300, Pose.Drink, 1.5f, -500, "🍵"), Pic("🫖", 230, -210, 440),
                OnPole(Japan, 700, 240, 300)), null),
            ("boomerang", "This boomerang always comes back.",
                View(Place.Meadow, Mood.Evening, 1.3f, Stands("fox", -360, Pose.Cheer), Pic("🪃", -100, 60, 300).Moves(760, 330, .2f, .8f).Turns(500, .2f, 2).Moves(-60, 160, 1.1f, .9f)),
                View(Place.Garden, Mood.Day, 1.2f, Stands("fox", -60, Pose.Fall).Feels(Feeling.Surprised), Pic("🪃", 330, 160, 460).Turns(360, .2f, .8f).Moves(60, 290, .2f, .8f),
                    Pic("💫", 60, 420, 230).Comes(1))),
            ("doll", "There's a doll in the doll in the doll.", Page(Place.Room, Pic("🪆", -360, 0, 860), Pic("🪆", 180, -120, 600), Pic("🪆", 560, -200, 380), Pic("🪆", 800, -270, 210)),
                Page(Place.Kitchen, Pic("🪆", -280, 0, 900), Pic("🪆", 330, -210, 400), Friend("🐁", 660, Pose.Cheer, .9f, -400).Wears("🧣", .1f))),
            ("shell", "This was free. It has the sea in it.",
                View(Place.Beach, Mood.Evening, 1.3f, Friend("mei", -100, Pose.Listen, 1.4f, -430).FacingRight(), Pic("🐚", 185, 110, 250), Pic("🎵", 460, 260, 230)),
                Page(Place.Bathroom, Pic("🐚", 100, 0, 860).Floating(), Friend("🦀", 100, Pose.Cheer, .8f, -400), Stands("mei", -560, Pose.Head).Feels(Feeling.Surprised))),
        ],
        ("She came too late. Now it's only water.", "ice cream", "Look for Grandma."),
        ("Fox and Cat are asleep on it.", "carpet", "It's red, and it's on the floor."),
        ("Mouse sat down in it, and now she's eating it.", "pretzel", "Look for Mouse."),
        ("Fox threw it away. Oh no, here it comes again!", "boomerang", "Fox is falling down."),
        ("I made wind with it. Where's my hat?", "fan", "It's red, and it's in my hand."),
        ("Open the big one, and a small one comes out.", "doll", "They're both wearing red."),
        ("He played it, and two friends danced.", "drum", "Look for Bear."),
        ("Mei heard the sea in it. But who lives there?", "shell", "Crab lives in it."));

    // Their album: four photos of it lie open with each question.
    public Node V5()
    {
        // What is found in it goes on.
        static Node Then(params IEnumerable<IPiece?> happens) => AsOne(new OnlyWhenAsked(), Later(AsOne([.. happens])));
        // Kept in a variable because the same node is needed in two places on the snail's page:
        // among the things that are seen from the start, and as the "of" of Instead inside Then. A
        // second call of Pic would give another node that only looks the same, and Instead would
        // then point at one that isn't on the page. The left shoe has no such part to play and is
        // made on the spot.
        var shoe = Pic(Dyed("👟", "#C9503F"), 450, -200, 430);
        (string Name, string Line, Node Page)[] things =
        [
            ("mountain", "In Japan we saw a mountain with snow on top.",
                View(Place.Mountains, Mood.Evening, 1.2f, Pic("🏔️", 260, 10, 900), Then(Pic("woolly-hat", 199, 800, 330).Moves(199, 330, .1f, .7f)), Stands("panda", -500, Pose.PointUp))),
            ("sushi", "We ate fish with chopsticks.",
                View(Place.Restaurant, Mood.Evening, 1.3f, Friend("mei", -330, Pose.Eat, 1.6f, -560, Bite), Near("table", 420, -290, 860), Pic("🍣", 420, 80, 400))),
            ("umbrella", "And Panda bought an umbrella.",
                View(Place.Street, Mood.Rain, 1.3f, Pic("☂️", 0, 140, 1050).Floating(), Friend("panda", -230, Pose.Cheer, 1.15f, -460), Friend("fox", 230, Pose.Cheer, 1.15f, -460))),
            ("tower", "We climbed the tower in Paris.",
                Page(Place.Street, Mood.Evening, Pic(Tower, 200, 60, 1180), Friend("fox", 200, Pose.Climb, .5f, 20).Meant(), Stands("mei", -560, Pose.PointUp))),
            ("croissant", "I ate a croissant for breakfast.",
                View(Place.Kitchen, Mood.Day, 1.2f, Friend("owl", -230, Pose.Eat, 1.65f, -520, "🥐"), Near("table", 480, -250, 620), Pic("🥐", 480, 40, 380),
                Then(Friend("🐄", 1100, Pose.Run, .55f, 60).Floating().Moves(480, 190, .1f, .8f)))),
            ("picture", "Mei bought a picture of a tree.",
                View(Place.Museum, Mood.Day, 1.2f, Pic("🖼️", 240, 60, 820).Floating(), Pic("🌳", 240, 60, 500).Wobbles(4, .4f, .5f).Wobbles(4, 1.4f, .5f), Stands("mei", -460, Pose.Listen),
                Then(Pic("🍎", 200, 130, 90).Grows(3, .1f, .8f).Moves(-60, -300, .1f, .8f)))),
            ("boat", "In Venice the streets are full of water.",
                View(Place.Street, Mood.Evening, 1.2f, Sea(Mood.Evening, -120), Friend("bear", 0, Pose.Row, 1.4f, -380),
                Then(Pic("🐟", -560, -120, 430).Hops(), Pic("🛍️", -700, -250, 230).Hops(), Pic("🐠", 590, -120, 430).Hops(),
                Pic("🛍️", 750, -250, 230).Hops()))),
            ("pizza", "We ate pizza in a boat.", Page(Place.Sea, Mood.Evening, Sea(Mood.Evening, -110),
                Boat(0, -200, 1450, [Friend("panda", -270, Pose.Eat, 1.35f, -120, "🍕"), Friend("fox", 290, Pose.Eat, 1.35f, -120, "🍕")]), Waves(Mood.Evening))),
            ("shoes", "Snail bought shoes. Don't ask!",
                View(Place.Shop, Mood.Day, 1.2f, Friend("snail", 0, size: 1.6f), Pic(Dyed("👟", "#C9503F"), -450, -200, 430), shoe,
                Then(new Instead { of = shoe }, Pic(Dyed("👟", "#C9503F"), 450, 300, 430).Moves(-150, 190, .1f, .7f)))),
            ("castle", "In Germany we saw a castle on a hill.",
                View(Place.Hills, Mood.Evening, 1.2f, Oval(260, -420, 1400, 760, "#8BD46A", "#6BB650"), Pic("🏰", 260, 190, 640), Stands("rabbit", -600, Pose.PointUp))),
            ("sausage", "Fox and Bear ate a very big hot dog.",
                Page(Place.Market, Mood.Night, Friend("fox", -600, Pose.Explain, 1.3f, -430).FacingRight().Feels(Feeling.Yummy),
                Friend("bear", 600, Pose.Explain, 1.3f, -430).Feels(Feeling.Yummy), Pic("🌭", 0, -60, 900).Turned(-45).Floating())),
            ("clock", "Rabbit's clock went cuckoo at night.",
                View(Place.Bedroom, Mood.Night, 1.3f, Pic("cuckoo-clock", 260, 80, 760).Floating(), Friend("rabbit", -420, Pose.Ears, 1.45f, -530).Feels(Feeling.Tired),
                Then(new Vector2[] { new(-760, 130), new(-130, -250), new(740, 230), new(560, -260) }.Select((at, i) => Pic("🐦", at.X, at.Y, 280).Comes(.1f + i * .25f))))),
        ];
        (string Line, string Answer, string Found)[] asked =
        [
            ("We saw it in Japan. It was high, and its top was white.", "mountain", "It was cold, so it got a hat."),
            ("She bought two, but she only has one foot.", "shoes", "One is a hat now!"),
            ("I ate this for breakfast in France.", "croissant", "It looked like the moon, and a cow jumped over it!"),
            ("There was water in the street, so he rowed to the shops.", "boat", "The fish went shopping, too."),
            ("It was night, and she couldn't sleep.", "clock", "It was four o'clock. Four birds said cuckoo!"),
            ("She bought this green tree for the wall.", "picture", "And then an apple fell out of it!"),
        ];
        // Texts, clips, cards and card pictures are all taken from things in one order, so that
        // the same index means the same photo in each of them. A new photo is therefore added to
        // things only. The length of contentList matters beyond that: OnlyWhenAsked compares
        // sectionNo with it, so with twelve photos the pieces in Then stay away for sections 0 to
        // 11 and may come from 12 on. The questions have their own order, that of asked, and are
        // joined to the photos by name.
        var part = new C8_L13_V5
        {
            contentList = [.. things.Select(t => t.Line)],
            clipList = Spoken(things.Select(t => t.Line)),
            cards = [.. things.Select(t => new Card { _identifier = t.Name })],
            cardTransList = [.. things.Select(t => AskedPages.Print(t.Name, t.Page, "face"))],
            // The first one is said twice.
            problems = [.. asked.Select((a, i) => i == 0 ? Ask(a.Line, a.Answer).Reply(a.Line) : Ask(a.Line, a.Answer))],
            nextquiz = Later(Asleep()),
        };
        // Gives the cards that are asked about what is said when they're found. It has to come
        // after the cards are made, and it leaves the six that nobody asks about as they are. Each
        // photo in asked also has a Then on its page that shows what the sentence tells: "it got a
        // hat" goes with the woolly hat that falls on the mountain. So a new question needs three
        // things: its line, its sentence and its Then.
        foreach (var (_, answer, found) in asked)
        {
            // The answer must be spelt like the Name in things. Find gives null when no card has
            // that name, and the exclamation mark only quiets the compiler, so the next line would
            // then throw while V5 is being built. If two photos had the same name, only the first
            // would get the sentence. Text and audio are set from the same string, so they can't
            // drift apart.
            var card = Array.Find(part.cards, c => c._identifier == answer)!;
            (card._rightdescription, card._rightaudio) = (found, Spoken(found));
        }
        // The pages go in by the order of things once more, so that page and text of a photo
        // agree. They are the very nodes that were given to Print for the cards. That is why
        // OnlyWhenAsked also looks for a Held above it: on a photo the surprise stays hidden, even
        // when the questions have begun.
        var album = AskedPages.Album(part, things.Select(t => t.Page));
        // Album and part must be in one Scene, because OnlyWhenAsked looks upwards for a C8_L13_V5
        // and keeps its piece hidden when there is none. The goodnight scene is put in as well:
        // the field nextquiz only refers to that node, and it's here that it gets its place in the
        // tree.
        return On(Place.Museum, Scene(part, album, part.nextquiz));
    }

    // The ship is home, and nobody unpacks.
    static Node Asleep()
    {
        // The owl has the only turn. The line below sets keepPlaying on talks[0], so the list must
        // be filled first and mustn't be empty, and a second turn added here would not get the
        // setting by itself.
        var part = new TalkPart { talks = [Turn(("owl", "That was the world. Who wants to unpack?"))] };
        part.talks[0].keepPlaying = true;
        // The room holds what the story brought home, the picture and the cuckoo clock, and the
        // bags are still shut. The sleepers lean by turns, -7, 7 and -7, so that they don't look
        // like copies of each other. The bedroom is wrapped in Later under the name "EndFrame",
        // since it isn't to be seen together with the living room. Its suitcase and clock are new
        // nodes, and moving those in the first room doesn't move them.
        return Scene(part, Page(Place.LivingRoom,
            Pic("🖼️", 420, 190, 260),
            Pic("cuckoo-clock", 110, 180, 300),
            Friend("owl", -680, Pose.PointUp, 1.1f).Does(Pose.Think, 2.2f),
            Friend("bear", -230, Pose.SitOnTheGround, 1.05f).Feels(Feeling.Asleep).Turned(-7),
            Pic("🧳", 20, -250, 300),
            Friend("fox", 270, Pose.SitOnTheGround, 1.05f).Feels(Feeling.Asleep).Turned(7),
            Friend("mei", 580, Pose.SitOnTheGround, 1.05f).Feels(Feeling.Asleep).Turned(-7),
            Pic("🎒", 830, -260, 270),
            Pic("💤", -160, 230, 150).Comes(1.2f),
            Pic("💤", 640, 230, 150).Comes(1.6f)),
            Later("EndFrame", Page(Place.Bedroom, Mood.Night, Friend("owl", -60, Pose.SleepInBed, 1.15f), Pic("🧳", 560, -230, 400), Pic("cuckoo-clock", 480, 260, 330))));
    }
}
