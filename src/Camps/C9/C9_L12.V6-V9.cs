/*
 * Builds four scenes and returns each as a tree of nodes: a told story in V6, shadow riddles in
 * V7, and quizzes in V8 and V9. The two quizzes hand By a part object, which runs the play,
 * together with a lambda that makes the question pages. Those pages come from the helpers Needs
 * and Who, which mix the answer with other names, lay them out in a row and attach the picture
 * that follows with Then. One string ties a question together: it is the page's answer and also
 * the name of the spot to be found, so both must be spelled alike.
 */
namespace Kestova.Camps;

// Two are alike but for what they have; and who sits on the train?
public sealed partial class C9_L12
{
    /// <summary>
    /// The same x goes to the spot and to the figure in it, so the two move together when a caller
    /// shifts somebody. The name does double work as well: it picks the figure and names the spot,
    /// and a question whose answer is this person has to use exactly this string. The default width
    /// of 420 suits people placed by hand; a tighter row has to pass a smaller one, as Who does
    /// with 350.
    /// </summary>
    static Node Somebody(string who, float x, float size = 1.05f, float width = 420) => Spot(who, x, -110, width, 580, Stands(who, x, size, -410));

    /// <summary>Four people stand there, and whoever is found is seen in the middle of an adventure.</summary>
    static QuestionPage Who(string line, string who, string others, Place place, Mood hour, string? reply, Node then)
    {
        // The names in others must be parted by a comma and one space, since they contain spaces
        // themselves: "cap boy, kite girl" gives two names, but "cap boy,kite girl" stays one that
        // fits nobody. The answer is passed separately and must not be repeated in the list. The
        // row is laid out for four.Count people in steps of 360, so the width of 350 keeps
        // neighbouring spots just apart, where the default 420 would make them overlap. The whole
        // row is moved 170 to the right.
        var four = Among(who, NextQuestion(), others.Split(", "));
        return new QuestionPage(line, who, View(place, hour, 1.3f, four.Zip(SideBySide(four.Count, 360), (one, x) => Somebody(one, 170 + x, 1, 350))), reply).Then(then);
    }

    // Jun eats a banana under the table, and then the waiter comes with the soup.
    public Node V6()
    {
        // Pic gets zeros for place and size here, because the numbers that matter for the glasses
        // are the ones given to OnFace. Only the first and the fourth picture use this helper;
        // where the waiter falls or dances he is a plain Friend, so a change here leaves those two
        // alone. Without holds his hands stay empty, as when he shrugs with soup on his face.
        Node InSunglasses(float x, Pose pose, float size, float y, Sprite? holds = null) => Friend(Waiter, x, pose, size, y, holds).OnFace(Pic(Sunglasses, 0, 0, 0), 0, .68f);
        return Story(
            ([("mum surprised", "Who's the man in sunglasses?")], View(Place.Restaurant, Mood.Evening, 1.3f,
                Friend("mum", -560, Pose.Point, 1.2f, -420),
                InSunglasses(300, Pose.Carry, 1.3f, -420, "🍲"))),
            ([("dad surprised", "That's the waiter. And who's the boy under the table?")], View(Place.Restaurant, Mood.Evening, 2.1f, 0, 40,
                Friend("jun", -60, Pose.SitOnTheGround, 1.35f, -420).Feels(Feeling.Happy), Pic("banana-skin", 420, -330, 300),
                Box(-800, 0, 110, 1100, 20, "#C98E5C", "#94572B"), Box(800, 0, 110, 1100, 20, "#C98E5C", "#94572B"),
                Box(0, 470, 2000, 260, 0, Color.White, "#D8E0EC"), AsOne(Enumerable.Range(0, 9).Select(i => Oval(-880 + i * 220, 340, 226, 110, "#E9EEF6", "#D8E0EC"))))),
            ([("mum worried", "He's the boy with the banana skin. Watch out!")], View(Place.Restaurant, Mood.Evening, 1.4f,
                Friend("jun", -640, Pose.Eyes, 1.05f, -420),
                Friend(Waiter, 160, Pose.Fall, 1.25f, -400), Pic("🍲", -160, 60, 300).Moves(-250, 330, .1f, .8f).Turns(-50, .1f, .8f), Pic("🍅", 640, 330, 200), Pic("🥕", -330, 60, 170))),
            ([("dad surprised", "Now he's the man with soup on his sunglasses!")], View(Place.Restaurant, Mood.Evening, 1.6f,
                Friend("dad", -560, Pose.Point, 1.15f, -420),
                InSunglasses(260, Pose.Shrug, 1.35f, -450),
                AsOne(new[] { -90, -30, 40, 100 }.Select((x, i) => Stroke($"M 0 0 Q {30 - i * 20} -60 {i * 12 - 10} {-110 - i % 2 * 60}", 16, "#FFD98A", "#F0B95A").At(150 + x, 300))),
                AsOne(new[] { -60, 20, 90 }.Select((x, i) => Oval(150 + x, 170 - i % 2 * 60, 34, 54, "#F08A3C").Moves(150 + x, 90 - i % 2 * 60, .4f, 2))),
                Pic("🥕", 330, 400, 110))),
            ([("jun shy", "And I'm the boy with the sorry face.")], View(Place.Restaurant, Mood.Evening, 2.2f, 0, 40, Friend("jun", 0, Pose.Beg, 1.9f, -760).Feels(Feeling.Worried).Meant())),
            ([($"{Waiter} laughs", "And I'm the man with the tomato hat!")], View(Place.Restaurant, Mood.Evening, 1.2f,
                Friend(Waiter, 60, Pose.Dance, 1.2f, -430, wears: "🍅"),
                Friend("mum", -640, Pose.Laugh, 1.05f, -420), Friend("jun", -300, Pose.Clap, .9f, -430), Friend("dad", 620, Pose.Laugh, 1.1f, -420)))).Speaks(Waiter, with: "zarir");
    }

    // Everybody's shadow holds what they have.
    public Node V7() => Shadows(
    [
        new("kite", Of("kite girl"), "The kite is higher than the crowd.", ""),
        new("guitar", Of("guitar up"), "She's the girl with the guitar.", ""),
        Taught("wheelchair", "A wheelchair has two big wheels and two small ones.") with { Picture = Of("wheelchair man") },
        Taught("headphones", "These headphones keep his ears warm, too.") with { Picture = Of("headphones boy") },
        new("balloon", Of("balloon boy"), "The balloon is looking for the boy.", ""),
    ], besides: [Of("skateboard boy"), Of("cap boy")], riddles: ["She's the girl with a toy that can fly.", "She's the girl who plays for everybody.", "He's the man with two big wheels.", "He's the boy who can't hear you.", "He's the boy who holds on to a string."]).In(Mood.Evening).ToldOn(
        Page(Place.Beach, Pic(Crowd, 160, -190, 460), Friend("👧🏾", -420, Pose.PointUp, .9f), Pic("🪁", 160, 260, 330).Wobbles(10, .4f, .5f)),
        Page(Place.Beach, Mood.Evening, Stands("guitar girl", 60, 1.25f), Pic("🎶", 380, 200, 230).Comes(.6f), Pic("🦀", -460, -250, 230).Wobbles(14, .5f, .3f)),
        Page(Place.Street, Stands("wheelchair woman", 560, 1.2f), Stands("wheelchair man", -260, 1.2f)),
        Page(Place.Snow, Stands("headphones boy", 60, 1.25f), Friend("panda", -520, Pose.Ears).Trembles()),
        Page(Place.Beach, Stands("boy", -520), Pic("🎈", 820, 330, 330).Moves(-180, 160, .2f, 3)));

    // On the evening of the great film everybody needs something, and Jun has it all on his table.
    public Node V8()
    {
        // The pages are made inside the lambda, so nothing in them is built until it is called. C#
        // evaluates the arguments from left to right, so the five calls of Needs, and with them
        // their calls of NextQuestion(), run in the written order; moving a question moves its
        // call too. The part adds nothing of its own to CardQuizPart, so the rules of play are
        // found there.
        return By(new C9_L12_V8(), () => AskOnPages(Place.Theatre, "jun",
            Needs("Film stars wear them, even at night.", "sunglasses", Place.Street, Mood.Night, "She can't find the door!",
                View(Place.Street, Mood.Night, 1.2f, Box(0, -420, 2000, 190, 0, "#D8394F", "#A9243B"), Friend("mouse", -620, Pose.TakeAPhoto, 1.6f, -420),
                    Stands("sunglasses girl", 0, 1.4f, -400), Friend("fox", 620, Pose.TakeAPhoto, 1.15f, -420), Pic("✨", -330, 250, 260).Comes(.3f),
                    Pic("✨", 330, 250, 260).Comes(.7f))),
            Needs("The baby sleeps in it, and Mum pushes.", "pushchair", Place.Park, Mood.Evening, "Mum's asleep. The baby isn't!",
                View(Place.Park, Mood.Night, 1.3f, Pic("bench", -420, -190, 640), Friend("👩🏼", -420, Pose.Sit, 1.2f, -400).Feels(Feeling.Asleep), Pic("💤", -130, 260, 230), Pic(Pushchair, 330, -90, 680), Friend("👶🏻", 310, Pose.Cheer, .85f, -160).Meant())),
            Needs("Only you can hear the song.", "headphones", Place.Station, Mood.Day, "What's he doing? I can't hear anything!",
                View(Place.Station, Mood.Evening, 1.3f, Friend("jun", -600, Pose.Shrug, 1.25f, -420), Stands("headphones man", 0, 1.3f, -410).Wobbles(9, .2f).Wobbles(9, 1), Pic("🎶", 320, 260, 260), Friend("mouse", 620, Pose.Listen, 1.6f, -420))),
            Needs("Everybody is pushing, and nobody can move.", "crowd", Place.Theatre, Mood.Day, "I can! I'm walking on their heads.",
                View(Place.Theatre, Mood.Evening, 1.4f, Pic(Crowd, 0, -300, 1250).Wobbles(2, .1f).Wobbles(2, .9f), Friend("jun", -230, Pose.Walk, .8f, 50, "🍿").FacingRight().Moves(180, 60, .2f, 2).Meant())),
            Needs("Its big wheels turn when your arms push them.", "wheelchair", Place.Street, Mood.Day, "Wait for me! I've got the popcorn!",
                View(Place.Street, Mood.Evening, 1.2f, Stands("wheelchair woman", 100, 1.4f, -420).Moves(-380, -420, .1f, .8f), Pic("💨", 200, -230, 360),
                    Friend("jun", 620, Pose.Run, 1.25f, -420, "🍿")))));

        // Makes one riddle: line is what is asked, thing the answer, and then the picture shown
        // afterwards. The table and the row of things share the centre 190, so moving one means
        // moving the other. Five things in steps of 285 take 1425, which just fits the table top
        // of 1480. The things stand last in the list, after the table they lie on.
        QuestionPage Needs(string line, string thing, Place place, Mood hour, string reply, Node then)
        {
            // The wrong choices are the lesson's other words, so thing must be spelled exactly as
            // in Words. Otherwise Except removes nothing and the answer competes with all the
            // words. The row below has five places, which fits five words: the answer and four
            // others. Zip stops at the shorter side, so with a sixth word one thing would get no
            // place, and that could be the answer.
            var things = Among(thing, NextQuestion(), Words.Select(word => word.Text).Except([thing]).ToArray());
            // Two things differ from the rest: the sunglasses lie 65 lower, at -85 instead of -20,
            // and the crowd is drawn at 330 instead of 290. Both are recognised by their literal
            // names, so a renamed word quietly falls back to the common values.
            Node Lies(string name, float x) => Spot(name, PictureOf(name), x, name == "sunglasses" ? -85 : -20, name == "crowd" ? 330 : 290);
            return new QuestionPage(line, thing,
                View(place, hour, 1.25f, [Friend("jun", -745, Pose.Think, 1.1f, -410), Box(190, -330, 1420, 300, 20, "#C98A55", "#94572B"), Box(190, -185, 1480, 50, 14, "#E3A76C", "#B9774A"), .. things.Zip(SideBySide(5, 285), (one, x) => Lies(one, 190 + x))]),
                reply).Then(then);
        }
    }

    // In the evening Ruby has a party, and everybody comes in a way of their own. The last one is he whom Fox took for her.
    public Node V9()
    {
        // Nine questions come from Who and a tenth is put together by hand, because a rooster with
        // luggage is not one of the figures Stands draws. That last page therefore names its spot
        // "rooster" itself, to match its answer, and gets its other two people through Or. The
        // cake is named twice, for Closing and again for Grown in the farewell, so another thing
        // to grow has to be changed in both places.
        var scene = Closing(By(new C9_L12_V9(), () => AskOnPages(Place.Station, "bear",
            Who("The girl with the kite is coming by air!", "kite girl", "ice cream girl, balloon boy, skateboard boy", Place.Hills, Mood.Day, null,
                View(Place.Hills, 1.9f, 0, -480, Near("cloud", -760, 260, 620), Stands("kite girl", -80, 1.35f, -330).Bobs(0, 70, .1f, .8f).Bobs(0, 70, 1.7f, .8f).Meant(), Near("cloud", 620, -400, 820), Near("cloud", -640, -470, 620))),
            Who("The man with the headphones can't hear the train.", "headphones man", "newspaper man, beard man, dog woman", Place.Beach, Mood.Day, null,
                View(Place.Station, Mood.Evening, 1.3f, Stands("headphones man", -230, 1.25f, -420), Pic("🚂", 1100, -80, 720).Moves(500, -80, .1f, .7f), Pic("💨", 240, 280, 240).Comes(.8f))),
            Who("The man in the wheelchair is coming down the mountain.", "wheelchair man", "dog woman, newspaper man, skateboard boy", Place.Mountains, Mood.Day, null,
                View(Place.Snow, Mood.Day, 1.3f,
                    Cut("M 1000 -330 Q 300 -260 -200 60 Q -600 330 -1000 360 L -1000 900 L 1000 900 Z", 10, "#FFFFFF", "#D5E4F5").At(0, -280),
                    Friend("panda", 620, Pose.Ski, .75f, -20).Floating().Meant().Turned(10), Stands("wheelchair man", 330, 1, -90).Turned(20).Moves(-110, -270, .1f, .8f).Meant(), Pic("💨", 260, -20, 260))),
            Who("The woman with the pushchair is coming. Who's in it?", "pushchair woman", "guitar girl, dog woman, flowers woman", Place.Farm, Mood.Day, null,
                View(Place.Farm, Mood.Evening, 1.3f, Friend("👩🏼", -430, Pose.Push, 1.2f, -410).FacingRight(), Pic(Pushchair, 130, -90, 720).Mirrored(), Friend("panda", 150, Pose.Sit, .95f, -170).Meant())),
            Who("The boy with the balloon is coming over the sea.", "balloon boy", "skateboard boy, cap boy, kite girl", Place.Sea, Mood.Day, null,
                View(Place.Sea, Mood.Night, 1.5f, 0, -190, Pic("🌕", -60, 60, 820), Stands("balloon boy", -60, 1.25f, -330).Bobs(0, 70, .1f, .8f).Bobs(0, 70, 1.7f, .8f).Meant())),
            Who("The girl in sunglasses thinks it's night.", "sunglasses girl", "ice cream girl, boots girl, guitar girl", Place.Beach, Mood.Day, null,
                View(Place.Desert, Mood.Day, 1.3f, Pic("☀️", -650, 260, 330), Friend("👧🏽", 60, Pose.SleepInBed, 1.3f, -410), Pic(Sunglasses, -10, -215, 250).Turned(-65), Pic("🐪", 700, -170, 460))),
            Who("What's under the boy's red cap?", "cap boy", "headphones boy, skateboard boy, balloon boy", Place.Forest, Mood.Day, null,
                View(Place.Forest, Mood.Evening, 1.6f, 0, 60, Friend("👦🏽", -80, Pose.Eyes, 1.35f, -450).Feels(Feeling.Surprised), Pic("🐥", -80, 215, 230), Pic(RedCap, -80, 210, 360).Moves(-400, 330, .1f, .5f))),
            Who("The girl in the wellies is coming. Watch out, Fox!", "boots girl", "kite girl, ice cream girl, sunglasses girl", Place.River, Mood.Rain, null,
                View(Place.Street, Mood.Rain, 1.3f, Oval(-230, -345, 820, 130, "#8FC4F0", "#5E97D6"), Stands("boots girl", -230, 1.2f, -345).Bobs(0, 130, .1f),
                    Pic("💦", 60, -100, 420).Mirrored().Comes(.4f), Friend("fox", 480, Pose.Shelter, 1.25f, -420).Feels(Feeling.Surprised))),
            Who("The man with the newspaper can't see the cow.", "newspaper man", "beard man, headphones man, wheelchair man", Place.Farm, Mood.Evening, null,
                View(Place.Farm, Mood.Night, 1.4f, Friend("👨🏿", -260, Pose.Shrug, 1.15f, -430).Feels(Feeling.Surprised), Friend("🐄", 430, Pose.Eat, 1.25f, -270, "📰"))),
            new QuestionPage("And who's the one with the red umbrella?", "rooster", View(Place.Station, Mood.Rain, 1.3f,
                Somebody("balloon boy", 420, 1.2f), Spot("rooster", -380, -110, 420, 580, Rooster(-380))), null).Or(Somebody("kite girl", 0), Somebody("boots girl", 0)).Then(
                View(Place.Station, Mood.Rain, 1.4f, Pic("🐓", -330, -190, 520), Ruby(130, Pose.Cheer, 1.25f, -420), Pic(RedUmbrella, -130, 260, 620), Pic("💛", 560, 190, 220).Comes(.5f))))),
            Grows.Cake).Ends("fox", "Everybody is here. The cake is ready!")
            .Farewell(([("fox laughs", "Who's the girl with cake on her nose? That's my cousin!")], View(Place.Party, Mood.Evening, 1.4f, 0, 40,
                Friend("fox", -520, Pose.Laugh, 1.25f, -430),
                Ruby(130, Pose.Eat, 1.35f, -440, "🍰").OnFace(Blob("#FF8FB8"), .14f, .22f),
                Grown(Grows.Cake, "fox", 660, -400, 1.2f))));
        // The cake stands on it.
        scene.Add(Table(-813, -540, 250, 345), 1);
        // C9_L12_V9.Init shows these children one after another, .1 seconds apart, so ten of them
        // take about a second; a piece left visible here would stand there from the start. The
        // loop has to follow scene.Add, or the table would miss it. The pages of the epilogue are
        // hidden too, and Init passes over them, so they stay hidden while the scene builds up.
        foreach (var piece in scene.Children) piece.Hide();
        return scene;

        // The luggage and the umbrella are placed from x, so the group keeps its shape wherever it
        // stands: with -380 the bird is at -380, the case at -150 and the umbrella at -260. The
        // caller gives its Spot the same x. The picture after the answer draws bird and umbrella
        // anew with numbers of its own, so changes here don't reach it.
        static Node Rooster(float x) => AsOne(Pic("🐓", x, -190, 480), Pic("💼", x + 230, -330, 200), Pic(RedUmbrella, x + 120, 120, 560));
    }
}
