/*
 * Builds two word games by taking a ready-made scene and changing its insides. V6 asks GuessIt for
 * five riddles, throws away the cards and the mouse that came with it, and gives the GuessQuizPart
 * new things to tap and new result pages, with one night-time room for each question. V7 asks
 * SpellAndTurn for two words, hides the board, turns the letter shapes into biscuits and adds
 * pictures and pages. In both, what is added must follow the order of the questions, and what is
 * replaced must be removed first.
 */
namespace Kestova.Camps;

// At night the table belongs to Mouse, and in the morning words are baked.
public sealed partial class C3_L22
{
    /// <summary>
    /// The part's problems decide the order of the acts and result pages, because both are made by
    /// going through them. The rooms go by question number alone, so they need no knowledge of the
    /// answer.
    /// </summary>
    public Node V6()
    {
        // The words are also the keys of the two switches below. Only four are named there and
        // "napkin" falls to the default, so a sixth word would get the napkin's act and page until
        // it has a case of its own.
        var scene = GuessIt(
        [
            Taught("table", "Yes! Four legs, and it can't walk.", "It has four legs, but it can't walk. What is it?"),
            Taught("plate", "Yes, my cheese is on the plate.", "It's round, and you put your food on it. What is it?"),
            Taught("glass", "Yes! Milk for me, please.", "You can drink from it. What is it?"),
            Taught("fork", "Yes! One, two, three, four!", "It has four long fingers, but it has no hand!"),
            Taught("napkin", "Yes! Now my mouth is clean.", "My mouth is red from the soup. What do I need?"),
        ]);
        // The scene must contain this part, as the code goes on to use it without a check for
        // null.
        var part = scene.Get<GuessQuizPart>()!;
        // This has to run while itemObjs still holds the old cards. After the new list is assigned
        // below, the same loop would destroy the new things instead.
        foreach (var card in part.itemObjs) card.Destroy();
        (scene["thought"].Position, scene["thought"].Zoom) = (new(-190, 410), .6f);
        // She has climbed up to them, and acts out what she means.
        scene["mouse"].Destroy();
        // Keeps her in one spot beside the thought, so that from question to question only her
        // pose and feeling change.
        Node Acts(Pose pose, Feeling feels) => Friend("mouse", -440, pose, 1.25f, -110).Feels(feels);
        // Chooses by the answer and not by the index, so each act fits its riddle whatever order
        // the problems are in. The red moustache is the soup around her mouth that the napkin
        // riddle speaks of.
        var acts = WithEachQuestion(part.problems.Select(question => question._answer switch
        {
            "table" => Acts(Pose.Knees, Feeling.Happy),
            "plate" => Acts(Pose.Beg, Feeling.Hungry),
            "glass" => Acts(Pose.Mouth, Feeling.Tired),
            "fork" => Acts(Pose.Count, Feeling.Happy),
            _ => Acts(Pose.Shrug, Feeling.Shy).WithMoustache("#E5394D"),
        }));
        // Common base height for the four small things, so they can be moved up or down together:
        // the plate is at -70 + 90 = 20. The table does not use it and would have to be moved
        // separately.
        const float top = -70;
        // Who knows it sees what she does with it all night long.
        // She takes the table from room to room.
        Place[] rooms = [Place.Kitchen, Place.LivingRoom, Place.Garden, Place.Bathroom, Place.Library];
        // Takes the room by question number and starts again after the fifth. The backdrop at the
        // end uses the same array, so the answer is shown in the room where the riddle was asked.
        Node There(int question, float zoom, float x, params IEnumerable<IPiece?> there) => View(new(rooms[question % rooms.Length], Mood.Night), zoom, x, 20, there);
        // In the fork's page the inner `i` is the number of the strawberry and not of the
        // question: the four arrive at .2, .6, 1 and 1.4 seconds.
        Node[] found = [.. part.problems.Select((question, i) => question._answer switch
        {
            "table" => There(i, 1.5f, 200,
                Pic(TheTable, 0, 0, 1000).Floating().Bobs(0, 60, .1f).Bobs(0, 60, 1),
                AsOne(new[] { -400f, -150, 150, 400 }.Select(x => Friend("🐁", x, Pose.Carry, 1, -420).Feels(Feeling.Effort))),
                Friend("mouse", 0, Pose.Dance, .8f, 190)),
            "plate" => There(i, 1.6f, -200,
                Table(0, -480, 2150), Pic(Plate, 0, -110, 1100).Floating(), Pic("🧀", 230, 0, 480),
                Friend("mouse", -230, Pose.Eat, 1.3f, -230, "🧀").Feels(Feeling.Yummy)),
            "glass" => There(i, 1.7f, 260,
                Table(0, -480, 2150), Friend("mouse", 0, Pose.Cheer, 1.1f, 90).Floating().Wears(Clothes.Bathing), Pic("🥛", 0, -90, 700).Floating(), Pic("💦", 330, 250, 230).Comes(.3f)),
            "fork" => There(i, 1.5f, -260,
                Table(0, -480, 2150), Pic(Fork, 200, 0, 900).Floating(), AsOne(SideBySide(4, 96).Select((x, i) => Pic("🍓", 200 + x, 400, 130).Comes(.2f + i * .4f))),
                Friend("mouse", -400, Pose.Count, 1.5f, -400).FacingRight()),
            _ => There(i, 1.6f, 100,
                Friend("mouse", -260, Pose.Clap, 1.6f, -480).Feels(Feeling.Proud), Pic(Napkin, 380, -150, 620), Oval(400, -190, 170, 120, "#E5394D", "#C22238"), Pic("✨", 0, 260, 230).Comes(.3f)),
        })];
        // The table must stay first, because the loop below skips the first entry and moves the
        // rest. The x values of the other four are those of `places`, in the same order.
        part.itemObjs =
        [
            Playing("table", 230, -245, 1200, 150,
                Pic(TheTable, 130, -210, 1600),
                Pic(TheTable, 130, -210, 1600).Trembles(0).Trembles(.7f),
                Friend("🐁", -60, Pose.Dance, .85f, -340).Comes(.1f),
                Friend("🐁", 480, Pose.Dance, .85f, -340).Comes(.3f)),
            Playing("plate", -160, top + 90, 280, 280,
                Pic(Plate, -160, top + 90, 300),
                Pic(Plate, -160, top + 90, 300),
                Pic("🧀", -160, top + 110, 220).Comes(.1f)),
            Playing("glass", 120, top + 170, 230, 340,
                Pic(Glass, 120, top + 165, 360),
                Pic("🥛", 120, top + 165, 360),
                Friend("🐁", 120, Pose.Swim, .8f, top + 290).Comes(.3f)),
            Playing("fork", 390, top + 110, 230, 350,
                Pic(Fork, 390, top + 110, 360),
                Pic(Fork, 390, top + 110, 360).Wobbles(14, 0).Wobbles(14, .8f),
                AsOne(SideBySide(4, 60).Select((x, i) => Pic("✨", 390 + x, top + 320, 80).Comes(.2f + i * .4f)))),
            Playing("napkin", 680, top + 90, 280, 280,
                Pic(Napkin, 680, top + 90, 280),
                Friend("🐁", 680, Pose.Laugh, 1, top - 20),
                Pic(Napkin, 680, top + 90, 280).Moves(690, top + 330, .1f, .5f).Turns(20, .1f, .5f)),
        ];
        // What lies on the table is laid differently in each room.
        float[] places = [-160, 120, 390, 680];
        // Index counts from 0 after the table is cut off, so the plate is 0. In room 1 it gets (0
        // + 3) % 4 = 3, x 680, while the glass gets 0, x -160. Within a room the four never share
        // a place, and room 4 has the layout of room 0 again, as 12 % 4 is 0. The four places must
        // match the four things that are moved.
        foreach (var (i, thing) in part.itemObjs[1..].Index())
            thing.Add(new MovesWithQuestions { At = [.. rooms.Select((_, room) => (Vector2?)new Vector2(places[(i + room * 3) % 4], thing.Position.Y))] });
        // The things go in before the mouse and the result pages, which therefore lie above them.
        foreach (var thing in part.itemObjs) scene.Add(thing);
        // She is above the things, so she must not take the touches meant for them.
        scene.Add(acts).Touchable = false;
        // Same order as the problems, so a page's position is its question's number.
        part.resultObjs = [.. found.Select(Later)];
        foreach (var page in found) scene.Add(page).Touchable = false;
        // Lying gets one landscape for each room, shifted by 100 each time from -200 to 200.
        return scene.In(Mood.Night).Lying(WithEachQuestion(rooms.Select((room, i) => Landscape(new(room, Mood.Night), 1.4f, i * 100 - 200, 60))));
    }

    // Its letters are biscuits on a baking tray.
    public Node V7()
    {
        // Pie comes before ham here, in the pictures beside the card, in the ShowsNext pages and
        // in the landscapes. A new word needs an entry at the same position in all four.
        var scene = SpellAndTurn(
        [
            Taught("pie", "The pie is hot. Mmm!", "Spell the word pie."),
            Taught("ham", "Ham for Bear!", "Spell the word ham."),
        ]);
        // Hidden and not destroyed, so that it can still be found in the scene. The tray laid
        // underneath at the end takes its place to the eye.
        scene["board"].Hide();
        // What the word means lies beside it.
        (scene["card"].Position, scene["card"].Size) = (new(50, 222), new(640, 280));
        scene.Add(new Node("what it is")
        {
            With = { new TurnsWithQuestions(), Later(Pic(Pie, 650, 215, 500)), Later(Pic(Ham, 650, 225, 470)) },
        }.Fill()).Touchable = false;
        // He eats it before it has cooled down.
        ShowsNext.On(scene,
            InTheKitchen(1.6f, 200, Mood.Day,
                Friend("bear", -330, Pose.Mouth, 1.6f, -500).FacingRight().Feels(Feeling.Spicy),
                Table(0, -480, 2150), Pic(Pie, 330, -20, 620), Pic("smoke", 330, 330, 330).Grows(1.3f, .2f, 2)),
            View(Place.Garden, Mood.Evening, 1.6f, -200, 20,
                Friend("bear", 230, Pose.Hug, 1.6f, -500).Feels(Feeling.Yummy),
                Pic(Ham, 130, -130, 760), Friend("🐕", -600, Pose.Sit, 1.2f, -400).FacingRight().Feels(Feeling.Hungry)));
        // Runs on the letters that SpellAndTurn has already made, and changes only their look.
        foreach (var letter in scene["letters"].Children)
        {
            // Each letter must have a Shape, or this throws. Half the width as radius makes a
            // square tile round: a width of 120 gives 60.
            var biscuit = letter.Get<Shape>()!;
            (biscuit.Color, biscuit.Bottom, biscuit.Radius) = ("#F8CF8C", "#E0A050", letter.Width / 2);
            (biscuit.Border, biscuit.BorderColor) = (10, "#C98036");
        }
        // The tray is two boxes with one centre, the smaller one second. It is 50 less in both
        // directions, which leaves a rim of 25 all round.
        return scene.Lying(AsOne(
            WithEachQuestion(Landscape(Place.Kitchen, 1.4f, 200, 40), Landscape(new(Place.Garden, Mood.Evening), 1.4f, -200, 40)),
            Table(170, -170, 1750),
            Box(170, -100, 1440, 300, 60, "#A9B8CC", "#7C8BA6"),
            Box(170, -100, 1390, 250, 44, "#5D688C", "#7C8BA6")));
    }
}
