/*
 * Builds the page where ten sentences are put together in three steps: who, then is or are, then
 * the comparison. V9 keeps the questions in one table and turns each row into a C9_L11_V9_Data,
 * whose text, text1 and text2 C9_L11_V9 offers one after the other while it counts mistakes.
 * Second and Third choose where the right word stands, Among puts it there, and the same numbers
 * go into answer, so both always agree. The other methods draw pieces for a row's two pictures,
 * one for the question and one for afterwards.
 */
namespace Kestova.Camps;

// Two things are seen side by side, and one of them is more than the other.
public sealed partial class C9_L11
{
    // Large, and left of the words.
    static Node Closeup(Place place, Mood hour, params IEnumerable<IPiece?> there)
    {
        // Fireworks need a lot of sky.
        var page = (place, hour) == (Place.Street, Mood.Night) ? View(place, hour, 1.3f, 100, -160, there) : View(place, hour, 1.5f, 200, 60, there);
        return place == Place.LivingRoom ? page.Bare() : page;
    }

    /// <summary>
    /// The position of a row matters. The first five are about one thing and get "is", the others
    /// are about several and get "are", so a new row has to go into the right half, and the 5 in
    /// both tests of i moves with it. Right is an index into Who. NotSo has two entries, because
    /// How joins them to make three choices. How also ends the spoken sentence: row 0 says "The
    /// rainforest is more colourful than the snow."
    /// </summary>
    public Node V9()
    {
        (string Question, string[] Who, int Right, string How, string[] NotSo, Node Page, Node Then)[] asked =
        [
            ("Which place is more colourful?", ["The snow", "The rainforest", "The snowman"], 1, "more colourful than the snow", ["colder than the snow", "more boring than the snow"],
                Two(Page(Place.Jungle, Pic("🌺", 170, -270, 380), Pic("🦜", -100, 0, 400).StridesTo(-60, 60, 1.6f), Pic("🦋", 170, 290, 240).StridesTo(150, 330, 1.7f)),
                    Page(Place.Snow, Pic("⛄", -400, -110, 520), Friend(Penguin, -90, Pose.Stand, .95f))),
                Two(Page(Place.Jungle, new[] { "🦜", "🦋", "🌺", "🦜" }.Select((it, i) => Pic(it, -150 + i % 2 * 330, 210 - i / 2 * 340, 340).Comes(i * .12f).Wobbles(12, .8f))),
                    Page(Place.Snow, Pic("⛄", -330, -80, 620), Friend(Penguin, 160, Pose.Cheer, 1.3f), Pic("🌺", -330, 260, 260).Comes(.6f)))),
            ("Which animal is more dangerous?", ["The duck", "The tree", "The crocodile"], 2, "more dangerous than the duck", ["smaller than the duck", "more colourful than the duck"],
                Closeup(Place.Jungle, Mood.Evening, AsOne(Pic("🐊", 60, -60, 860)).StridesTo(-110, 0), Pic("🦆", -710, -190, 430).Mirrored()),
                // Duck has had enough of his teeth.
                Closeup(Place.Jungle, Mood.Evening, Pic("🐊", 330, -40, 1100), Pic("🦆", -690, -190, 430).Mirrored(), Pic("🪥", -160, -300, 430).Wobbles(14, .3f).Wobbles(14, 1))),
            ("Which is more exciting?", ["The roller coaster", "The sofa", "The pond"], 0, "more exciting than the sofa", ["softer than the sofa", "more boring than the sofa"],
                Closeup(Place.Park, Mood.Day, Pic(Exciting, -370, -30, 800).StridesTo(-370, 60, 1.3f), Pic("scenery/sofa", 230, -250, 500), Friend("owl", 230, Pose.Sit, .9f, -390).Feels(Feeling.Asleep)),
                Closeup(Place.Park, Mood.Day, Ride(Friend(Camel, 0, Pose.Cheer, 1.05f, -110).Floating().Meant()), Pic("scenery/sofa", 650, -280, 600), Friend("owl", 650, Pose.Sit, .9f, -430).Feels(Feeling.Asleep))),
            ("Which is more beautiful?", ["The bin", "The rose", "The fence"], 1, "more beautiful than the bin", ["dirtier than the bin", "more boring than the bin"],
                Closeup(Place.Garden, Mood.Day, Pic("🌹", 170, -150, 600).StridesTo(170, 30, 1.6f), Friend(Penguin, -240, Pose.Stand, 1.1f, -430), Pic("🍌", -580, 90, 260), Pic("old-boot", -690, 120, 260), Pic("🗑️", -620, -190, 540)),
                Closeup(Place.Garden, Mood.Day, Pic("🌹", 500, 10, 960), Friend(Camel, 0, size: 1.4f, y: -430), Friend(Penguin, -620, Pose.Cheer, 1.3f, -160).Floating(), Pic("🗑️", -620, -180, 560))),
            ("And which is colder?", ["The soup", "The camel", "The iceberg"], 2, "colder than the soup", ["hotter than the soup", "smaller than the soup"],
                Two(Page(Place.Sea, FarIceberg(0, Friend(Penguin, 0, Pose.Wave, .6f))), Page(Place.Kitchen, Friend(Camel, -330, Pose.Stand, 1, -330), Box(-250, -400, 560, 180, 24, "#D9A066", "#A8713C"), Pic("soup", -250, -210, 430))),
                // They have changed places.
                Two(Page(Place.Sea, FarIceberg(0, Friend(Camel, 0, size: .62f).Feels(Feeling.Scared).Trembles())), Page(Place.Kitchen, Friend(Penguin, 60, Pose.Cheer, 1.4f), Box(-300, -400, 420, 180, 24, "#D9A066", "#A8713C"), Pic("soup", -300, -220, 380)))),
            ("Look at these teeth! Which are more dangerous?", ["The lambs", "The sharks", "The clouds"], 1, "more dangerous than the lambs", ["softer than the lambs", "more colourful than the lambs"],
                Two(Page(Place.Meadow, Lambs(Pose.Stand)), Page(Place.UnderSea, Pic("🦈", -230, 250, 500).StridesTo(-280, 260, 1.25f), Pic("🦈", -210, -110, 440).StridesTo(-230, -90, 1.25f))),
                Two(Page(Place.Meadow, Lambs(Pose.Jump)), Page(Place.UnderSea, Pic("🦈", -60, 260, 700).Wobbles(6, .1f), Pic("🦈", 40, -90, 600).Wobbles(6, .6f)))),
            ("Red, yellow and blue! Which are more colourful?", ["The parrots", "The crows", "The clouds"], 0, "more colourful than the crows", ["darker than the crows", "more dangerous than the crows"],
                Closeup(Place.Island, Mood.Evening, Pic("🐦‍⬛", -760, -210, 430), Pic("🐦‍⬛", -480, -230, 400), Pic("🦜", -170, -130, 560).StridesTo(-150, -50, 1.35f), Pic("🦜", 190, -170, 480).StridesTo(210, -100, 1.35f)),
                Closeup(Place.Island, Mood.Evening, Pic("🦜", 110, -20, 780).Wobbles(8, .1f), Pic("🦜", 590, -90, 660).Wobbles(8, .4f),
                    // Each crow gets a feather from them.
                    Feather(-725, "#FF2D45", .5f), Feather(-375, "#1F7BFF", .8f), Pic("🐦‍⬛", -700, -170, 500), Pic("🐦‍⬛", -350, -170, 500))),
            ("Bang! Ooh! Which are more exciting?", ["The spoons", "The windows", "The fireworks"], 2, "more exciting than the spoons", ["quieter than the spoons", "more boring than the spoons"],
                Closeup(Place.Street, Mood.Night, Friend(Penguin, -620, Pose.Wave, .95f, -400), Friend(Camel, 160, size: 1, y: -400), Box(-240, -330, 330, 190, 20, "#C98E5C", "#9E6839"), Pic(Spoons, -240, -205, 290).Shining().Turned(48), Burst(0, 0, "#FF6B8B", 0, 330).At(-600, 330).StridesTo(-600, 330, 1.5f), Burst(0, 0, "#6FE0FF", .5f, 330).At(-150, 330).StridesTo(-150, 300, 1.7f)),
                Closeup(Place.Street, Mood.Night, Burst(-700, 360, "#FF6B8B", .1f, 460), Burst(-290, 330, "#FFD54A", .3f, 540), Burst(400, 300, "#6FE0FF", .5f, 480), Friend(Penguin, -560, Pose.Cheer, .95f, -400), Friend(Camel, 30, size: 1.05f, y: -400), Box(430, -330, 330, 190, 20, "#C98E5C", "#9E6839"), Pic(Spoons, 430, -205, 290).Shining().Turned(48))),
            ("It's my birthday! Which are more beautiful?", ["The potatoes", "The roses", "The books"], 1, "more beautiful than the potatoes", ["browner than the potatoes", "more boring than the potatoes"],
                Closeup(Place.LivingRoom, Mood.Evening, Friend("mei", -60, Pose.Think, 1.2f, -400).StridesTo(-160, -400), Roses().At(-30, 0).Sized(.9f), Potatoes(330).Sized(.8f).At(0, -75)).Bare(),
                Closeup(Place.LivingRoom, Mood.Evening, Friend("mei", -60, Pose.Hold, 1.3f, -430, "🌹").Feels(Feeling.Content), Roses().At(-30, 0).Sized(.9f), Potatoes(560).Sized(.8f).At(0, -75), Pic("💛", 260, 290, 230).Comes(.4f)).Bare()),
            ("The race is over, and some are still coming! Which are slower?", ["The horses", "The flags", "The snails"], 2, "slower than the horses", ["faster than the horses", "noisier than the horses"],
                Closeup(Place.Street, Mood.Evening, Finish(-210), Friend("snail", 380, size: .75f, y: -300).StridesTo(170, -300), Friend("snail", 260, size: 1, y: -430).StridesTo(20, -430),
                    Friend("🐎", -510, size: .6f, y: -270), Friend("🐎", -720, size: .7f, y: -430)),
                // The horses have gone to sleep.
                Closeup(Place.Street, Mood.Evening, Finish(-60), Friend("snail", 520, size: .75f, y: -300).Moves(330, -300, .1f, 3), Friend("snail", 380, size: 1, y: -430).Moves(150, -430, .1f, 3),
                    Friend("🐎", -690, Pose.Sleep, .55f, -270), Friend("🐎", -470, Pose.Sleep, .6f, -390), Pic("💤", -680, 130, 280))),
        ];
        // The group that holds the picture and the pages from Sentences.OnStage need the same
        // offset, so one pair of constants feeds both.
        const float x = 30, y = -2;
        var part = new C9_L11_V9
        {
            m_btn = Sentences.WordModel(48, 70, -16).With(new NotHigher(), new Surface { Material = Material.Wood }),
            s_parent = Group("sentence", x, y, 1920, 1300),
            data =
            [
                .. asked.Select((a, i) => new C9_L11_V9_Data
                {
                    s_obj = Sentences.OnStage(a.Page, a.Then, x, y),
                    question = a.Question,
                    sound = Spoken(a.Question),
                    text = a.Who,
                    text1 = i < 5 ? Among("is", Second(i), "are", "has") : Among("are", Second(i), "is", "have"),
                    text2 = Among(a.How, Third(i), a.NotSo),
                    answer = [a.Right, Second(i), Third(i)],
                    audio = Spoken($"{a.Who[a.Right]} {(i < 5 ? "is" : "are")} {a.How}."),
                }),
            ],
        };
        // The word's board and the pictures go in as models and not as parts of the page:
        // C9_L11_V9 makes its words from m_btn, and brings a picture from s_obj whenever a row
        // begins.
        var scene = WithCounter(On(Place.Garden, Scene(part, part.s_parent, Pages.Models([part.m_btn, .. part.data.Select(d => d.s_obj)]))), part);
        // The scene has a child of this name already. Its replacement below takes the same name,
        // so the old one has to go first.
        scene["growing"].Destroy();
        // Nothing grows at the edge: in the end they have changed sides.
        scene.Add(Group("growing", 0, 0, World.Width, World.Height, new OwnGrowing(), Later(Both(1, 1,
            Friend(Penguin, -480, Pose.Cheer, 1.3f), Pic("🍹", -790, -260, 260), Friend("mei", -30, Pose.Cheer, 1.1f), Friend(Camel, 530, size: 1.5f), Pic("🍦", 830, -240, 300)))));
        return scene.Ends("mei", "Now Penguin loves sand, and Camel loves ice!");

        // Whoever always begins at the same place errs three times.
        int Second(int i) => (asked[i].Right + 1 + i % 2) % 3;
        // The indices 0, 1 and 2 add up to 3, so this is the one that Right and Second leave over.
        // In row 1 Right is 2, Second gives (2 + 1 + 1) % 3 = 1, and the result is 0. It works
        // because Second adds 1 or 2 before the % 3 and so can't equal Right; the right word thus
        // stands at another place in each of the three steps.
        int Third(int i) => 3 - asked[i].Right - Second(i);
        // With two others, place may be 0, 1 or 2; a larger one throws, as the range leaves the
        // array. In row 0 Second is 2, so "is" goes behind both: "are", "has", "is".
        static string[] Among(string right, int place, params string[] others) => [.. others[..place], right, .. others[place..]];
    }

    // One large bunch in a vase.
    static Node Roses() => AsOne(
        AsOne(new[] { (-740, 100, 24f), (-420, 100, -24), (-660, 170, 10), (-500, 170, -10), (-580, 200, 0) }.Select(at => Pic("🌹", at.Item1, at.Item2, 520).Turned(at.Item3))),
        Box(-580, -270, 270, 300, 70, "#8FD0F5", "#4C97D6"), Box(-580, -130, 310, 50, 24, "#BFE6FF", "#7CC4F2"));

    /// <summary>
    /// Ten of them lie in rows of 4, 3, 2 and 1. Neighbours are 140 apart, and each row begins 70
    /// further in than the one below it (-210, -140, -70, 0), so a potato rests between two others.
    /// The pile moves only sideways with x; its lowest row is set at -310.
    /// </summary>
    static Node Potatoes(float x) => AsOne(new[] { (-210, 0), (-70, 0), (70, 0), (210, 0), (-140, 110), (0, 110), (140, 110), (-70, 215), (70, 215), (0, 315) }.Select(at => Pic(Dyed("🥔", "#A8743F"), x + at.Item1, -310 + at.Item2, 230)));

    /// <summary>Two places side by side. The second one has room for words at its right edge.</summary>
    static Node Two(Node one, Node other) => new Node("page") { With = { Photo(one, -575, 0, 770, 1100), Photo(other, 385, 0, 1150, 1100), Box(-190, 0, 18, 1120, 0, "#FFFFFF") } }.Fill();

    // A line on the street, and a flag beside it.
    static Node Finish(float x) => AsOne(Cut("M -30 -150 L 30 -150 L 60 250 L -60 250 Z", 4, "#FFFFFF", "#E9EEF7").At(x, -290), Box(x, 40, 22, 620, 10, "#A9704A", "#7F4E30"), Pic("🏁", x - 90, 270, 220).Mirrored(), Pic("🏁", x - 90, 100, 220).Mirrored());

    /// <summary>
    /// Both pictures of this row use it and change only the pose, so the lambs stay where they are
    /// when the answer is found.
    /// </summary>
    static Node Lambs(Pose pose) => AsOne(Friend("🐑", -140, pose, .85f), Friend("🐑", 140, pose, .7f));

    /// <summary>
    /// It is made for a crow at y -170. The caller passes an x 25 less than the crow's and lists
    /// the feather before the crow, so that the bird covers its lower end.
    /// </summary>
    static Node Feather(float x, Color colour, float at) => Pic(Dyed("🪶", colour), x, 92, 270).Comes(at);

    /// <summary>
    /// The pale second firework has the same centre, is 0.6 times as large and starts 0.15 later.
    /// With size 540 and at 0.3 that is 324 at 0.45, a bright core inside the coloured ring.
    /// </summary>
    static Node Burst(float x, float y, Color colour, float at, float size = 480) => AsOne(Firework(x, y, size, colour, at), Firework(x, y, size * .6f, "#FFF3B8", at + .15f));
}
