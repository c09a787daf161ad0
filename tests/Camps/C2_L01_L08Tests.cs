/*
 * Plays parts of the second camp's lessons 1 to 8 on a simulated stage and measures when
 * subtitles, pictures, buttons and scores change. The method The opens a part by its key and casts
 * it to its type; where a field must be set before any time has passed and both its values are
 * tried, the test opens the part through stage.Play itself. Waits add up within a test, and a
 * change is often caught between a check just before it and one just after, so a new delay in a
 * part means moving both.
 */
using Kestova.Camps;
using Kestova.Lessons;

namespace Kestova.Tests;

/// <summary>What the scripts of camp 2, lessons 1 to 8, promise: waits, tables and subtitles.</summary>
public class C2_L01_L08Tests : ScriptTests
{
    /// <summary>
    /// The cast throws if the key opens a part of another type, so a mistaken key shows here and
    /// not in a later check.
    /// </summary>
    T The<T>(string key) where T : Part
    {
        Play(key);
        return (T)stage.Player.CurrentPart!;
    }

    void Drag(Node card, Node slot) => stage.Drag(card.Middle, slot.Middle);

    [Fact]
    public void L01_V1_fills_an_outline_with_its_thing()
    {
        var part = The<C2_L01_V1>("C2_L01_V1");
        for (var i = 0; i < part.introEndNo; i++)
        {
            stage.Until(() => stage.Player.nextButtonObj!.Shown);
            stage.Player.Next();
        }
        stage.Run(.5f);
        Assert.Equal(Lines[0], stage.Subtitle);
        var (cap, coat) = (part.slotItemList[0], part.slotItemList[1]);
        Drag(part.dragItemList.First(c => c.Name == "cap"), coat);
        // The first child of a slot is its outline. It stays after a wrong card and goes after the
        // right one, when "right" takes its place.
        Assert.True(coat[0].Shown && part._clickWrongCount == 1);
        Drag(part.dragItemList.First(c => c.Name == "cap"), cap);
        Assert.True(!cap[0].Shown && cap["right"].Shown);
        stage.Run(1.6f);
        // One mistake before the right card still leaves the full 100.
        Assert.Equal((Lines[1], 100), (stage.Subtitle, part._score));
    }

    [Fact]
    public void L01_V4_leaves_with_seven_things_on_seven_wagons()
    {
        var part = The<C2_L01_V4>("C2_L01_V4");
        stage.Run(1.2f);
        for (var i = 0; i < 7; i++)
        {
            Assert.False(part.cloudObj!.Shown);
            // When all is said the train goes on to its next wagons.
            stage.Run(3);
            // What is put on a full wagon goes home again.
            Drag(part.dragItemList[i], part.slotItemList[0]);
            // Wagon 0 is free only for the first thing. From i = 1 on the drag before this one
            // sends the thing home, and this one puts it on its own wagon, so i + 1 things are on
            // board after each round.
            if (i > 0) Drag(part.dragItemList[i], part.slotItemList[i]);
            Assert.Equal(i + 1, part.draggedItemIdx);
        }
        Assert.True(part.cloudObj!.Shown);
        stage.Run(part.trainAudio!.Length - .1f);
        // The end must wait for the train's sound: not yet .1 seconds before it is over, but .1
        // after.
        Assert.Equal((0, 0), (Ends, part._score));
        stage.Run(.2f);
        Assert.Equal(1, Ends);
    }

    [Fact]
    public void L01_V5_begins_with_the_second_picture_and_ends_with_a_happy_line()
    {
        var part = The<C2_L01_V5>("C2_L01_V5");
        stage.Run(1.2f);
        Assert.Equal(part.initguide, stage.Subtitle);
        stage.Until(() => part.canClick);
        Assert.Equal([1], part.objs.Index().Where(o => o.Item.Active).Select(o => o.Index));
        // Two taps on the right card must bring 100 once and lead on by one question only.
        foreach (var _ in new[] { 1, 2 }) stage.Tap(part.cardTransList[0]);
        Assert.Equal(part.rData[0].str, stage.Subtitle);
        stage.Until(() => part.canClick);
        Assert.Equal((1, 100), (part.questionNum, part._score));
        // The page turns.
        stage.Run(.2f);
        Assert.True(part.objs[2].Shown);
    }

    [Fact]
    public void L01_V6_frames_three_things_with_lines_of_their_own()
    {
        var part = The<C2_L01_V6>("C2_L01_V6");
        stage.Run(1.2f);
        for (var i = 0; i < 9; i++)
        {
            // Whole division gives three questions to each friend: i = 4 gives 1, the second one.
            var friend = i / 3;
            if (i % 3 == 0)
            {
                Assert.Equal(part.initData[friend].str, stage.Subtitle);
                stage.Until(() => part.canClick);
            }
            Assert.True(part.objs[friend].Shown);
            Assert.Equal(part.problems[i]._questionText, stage.Subtitle);
            // The name to drag changes with each question, so the card is looked up anew, and
            // hidden cards of that name are passed over.
            Drag(part.dragItemList.First(c => c.Shown && c.Name == part.dragname), part.slotItemList[friend]);
            if (i % 3 == 2)
            {
                Assert.Equal(part.endData[friend].str, stage.Subtitle);
                // For the last friend this is objs[3], a fourth picture that must come when the
                // happy line is over.
                stage.Until(() => part.objs[friend + 1].Shown);
            }
            stage.Run(1.6f);
        }
        Assert.Equal((900, 1), (part._score, Ends));
    }

    /// <summary>
    /// Counted from the moment with Next, the line stands alone for 4.9 seconds, and the buttons
    /// must be there .2 later, at 5.1.
    /// </summary>
    [Fact]
    public void L02_V1_gives_each_letter_five_seconds() => Play("C2_L02_V1", says =>
    [
        new(6.3f, "", says[0]),
        new(.3f, "next", says[1], Shown: "1", Hidden: "0"),
        new(4.9f, "", says[1]),
        new(.2f, "", says[1], Buttons: true),
    ]);

    [Fact]
    public void L02_V4_sings_its_lines_twice_and_ends_with_the_song()
    {
        var part = The<C2_L02_V4>("C2_L02_V4");
        stage.Run(.1f);
        for (var line = 0; line < 8; line++)
        {
            Assert.Equal(part.data[line % 4].guideTxt, stage.Subtitle);
            // What moved with the line before must be gone, or there would be more than one child
            // by now.
            Assert.Single(part.movingObj!.Children);
            if (line < 7) stage.Run(4);
        }
        // So far .1 + 7 × 4 = 28.1 seconds have passed. This wait leads to .1 seconds before the
        // end of the song, and the next one to .1 after it.
        stage.Run(part.song!.Length - 28.2f);
        Assert.Equal(0, Ends);
        stage.Run(.2f);
        Assert.Equal(1, Ends);
    }

    [Fact]
    public void L02_V6_sends_home_what_is_found()
    {
        var part = The<C2_L02_V6>("C2_L02_V6");
        stage.Until(() => part.canClick);
        var goat = part.cardTransList.First(c => c.Name == "goat");
        stage.Tap(goat);
        stage.Run(.5f);
        // The goat mustn't vanish with the tap; it is still there half a second later.
        Assert.True(goat.Shown);
        // As soon as it has been wished a good night.
        Assert.True(stage.Until(() => !goat.Shown, 6));
    }

    /// <summary>
    /// The marks of both sides make eight in each row, and the result depends only on who has more.
    /// </summary>
    [Theory]
    [InlineData(5, 3, "< Zarir wins.")]
    [InlineData(3, 5, "You win. >")]
    [InlineData(4, 4, "It's a tie.")]
    public void L02_V7_ends_with_eight_marks(int zarir, int you, string result)
    {
        var part = The<C2_L02_V7>("C2_L02_V7");
        stage.Run(.6f);
        Assert.Equal((15, 9, 9), (part.middle_parent!.Children.Count, part.zarir_charItems.Count, part.you_charItems.Count));
        // Sorted, the order of the cards must be 0 to 14, so each card comes exactly once, in
        // whatever order.
        Assert.Equal(Enumerable.Range(0, 15), part.GetInt_List(part.o_list).Order());
        // Both boards have the first letter; a card counts once.
        var first = part.middle_parent[0];
        foreach (var _ in new[] { 1, 2 }) stage.Tap(first);
        stage.Run(1.1f);
        // Both sides get a mark from the same card, and the second tap on it adds none.
        Assert.Equal((1, 1, false), (part.w_win_count, part.y_win_count, part.isEnd));
        (part.w_win_count, part.y_win_count) = (zarir, you);
        // The marks were written straight into the part without a tap, so they must be set before
        // this call; the result is then there within 2.1 seconds.
        part.GetStrValue("none", 1);
        stage.Run(2.1f);
        Assert.Equal((result, true), (part.result_txt!.Text, part.result_panel!.Shown));
        part.OnClick_Repeat();
        stage.Run(.6f);
        // Playing again must clear the marks and the end, and lay out all 15 cards anew.
        Assert.Equal((0, 0, false, 15), (part.w_win_count, part.y_win_count, part.isEnd, part.middle_parent.Children.Count));
    }

    [Fact]
    public void L03_V1_shows_slides_of_which_the_last_one_stays()
    {
        var part = The<C2_L03_V1>("C2_L03_V1");
        var slides = part.Node[0].Get<C2_L03_V1_S1>()!;
        // Gives the numbers of the slides that are active, so an empty list means that none is
        // seen.
        int[] Seen() => [.. slides.s_objs.Index().Where(s => s.Item.Active).Select(s => s.Index)];
        stage.Run(1.6f);
        Assert.Equal([0], Seen());
        stage.Run(1.1f);
        Assert.Equal([1], Seen());
        stage.Run(9);
        // At 11.7 seconds the third slide is still there: none follows it, and it isn't taken
        // away.
        Assert.Equal([2], Seen());
        slides.s_objs = slides.s_objs[..1];
        slides.Play();
        stage.Run(.1f);
        // Cut down to one slide and played again, the part shows nothing yet after .1 seconds; the
        // slide left from before must be gone too.
        Assert.Empty(Seen());
    }

    [Fact]
    public void L03_V2_and_V3_show_a_whole_section_before_the_buttons()
    {
        var part = The<C2_L03_V2>("C2_L03_V2");
        stage.Until(() => part.throw_obj!.Shown);
        Assert.Equal((part.data[0].guidetxt_1, 1.3f), (stage.Subtitle, part.throw_obj!.Scale.X));
        stage.Run(3);
        Assert.Equal(part.data[0].guietxt_2, stage.Subtitle);
        stage.Run(1);
        // Four seconds after the throw the buttons are still missing; at 4.2 they are there and
        // the thrown thing is gone.
        Assert.False(stage.Player.nextButtonObj!.Shown);
        stage.Run(.2f);
        Assert.True(stage.Player.nextButtonObj.Shown && !part.throw_obj.Shown);
        // The part is moved ahead by hand and its data lengthened by the first two sections. What
        // is thrown after Next must then be 1.6 times its size, against 1.3 in the first section.
        part.L_idx = 7;
        part.data = [.. part.data, .. part.data[..2]];
        stage.Player.Next();
        stage.Until(() => part.throw_obj.Shown);
        Assert.Equal(1.6f, part.throw_obj.Scale.X);

        // The buttons are looked for after 1.7 + 2.1 + 4 + .4 = 8.2 seconds. Previous leaves the
        // text standing, as nothing comes before the first section.
        Play("C2_L03_V3", (C2_L03_V3 its) =>
        [
            new(1.7f, "", its.data[0].guieTxt_1),
            new(2.1f, "", its.data[0].guieTxt_2),
            new(4, "", its.data[0].guieTxt_2),
            new(.4f, "previous", its.data[0].guieTxt_2, Buttons: true),
            new(.3f, "next", its.data[0].guieTxt_2),
            new(.3f, "", its.data[1].guieTxt_1),
        ]);
    }

    [Fact]
    public void L03_V4_wants_the_letters_in_their_order()
    {
        var part = The<C2_L03_V4>("C2_L03_V4");
        stage.Run(.1f);
        foreach (var word in new[] { "bag", "bed", "egg", "dad" })
        {
            foreach (var (i, letter) in word.Index())
            {
                // A wrong letter comes first: button 0 where an a is wanted, otherwise button 1.
                // The place in the word must not move.
                stage.Tap(part.sel_btns[letter == 'a' ? 0 : 1].Node);
                Assert.Equal(i, part.idx);
                stage.Tap(part.sel_btns.First(b => b.Node.Name == $"{letter}").Node);
                // The word grows with each right letter: for "bag" it reads b, ba, bag.
                Assert.Equal(word[..(i + 1)], part.word!.Text);
            }
            // What is pressed now is too late.
            stage.Tap(part.sel_btns[0].Node);
            // After the last word, too, the end comes only during the wait that follows, not with
            // the last letter.
            Assert.Equal(0, Ends);
            stage.Run(2.1f);
        }
        Assert.Equal(1, Ends);
    }

    [Fact]
    public void L03_V5_sings_the_letters_twice_and_then_leaves_them_to_the_child()
    {
        var part = The<C2_L03_V5>("C2_L03_V5");
        var (first, last) = (part.times[0], part.times[^1]);
        // Each entry is a moment and the number of the letter lit then. The first letter lights up
        // half a second before it is sung, the second right on its time.
        Assert.Equal([(first - .5f, 0), (part.times[1], 1)], part.Lights().Take(2));
        // Entries 0 to 25 are the first round. The next has number -1, which is no letter's, one
        // second after the last; then the song starts over, with its times counted from there.
        Assert.Equal([(last + 1, -1), (last + 1 + first - .4f, 0), (last + 1 + part.times[1], 1)], part.Lights().Skip(26).Take(3));
        stage.Run(part.times[3] + .1f);
        stage.Tap("a");
        // The song has reached d, and a tap on another letter must not change the line. Once
        // mouseAnim is seen the same tap works.
        Assert.Equal("d, dog", stage.Subtitle);
        stage.Until(() => part.mouseAnim!.Node.Shown);
        stage.Tap("a");
        Assert.Equal("a, apple", stage.Subtitle);
        stage.Until(() => stage.Player.nextButtonObj!.Shown);
        stage.Player.Next();
        Assert.Equal(1, Ends);
    }

    /// <summary>
    /// Previous in the first section keeps its text. After Next or a later Previous the new
    /// section's text is looked for .2 seconds on, and the text for writing comes only after the
    /// one for watching.
    /// </summary>
    [Fact]
    public void L03_V6_shows_first_and_then_lets_the_child_write() => Play("C2_L03_V6", (C2_L03_V6 part) =>
    [
        new(.3f, "", part.data[0]._guide_txt),
        new(12, "previous", part.data[0]._guide_txt, Buttons: true),
        new(0, "next", part.data[0]._guide_txt),
        new(.2f, "", part.data[1]._guide_txt),
        new(2.6f, "", part.data[1]._write_txt),
        new(2, "previous", part.data[1]._write_txt),
        new(.2f, "", part.data[0]._guide_txt),
    ]);

    [Fact]
    public void L03_V7_pairs_a_big_letter_with_its_small_one()
    {
        var part = The<C2_L03_V7>("C2_L03_V7");
        stage.Run(8.5f);
        // Big and small letters are told apart, so "a" and "A" are two cards.
        Node Card(string name) => part.cardImageItems.First(c => c.Get<CardIdentifier>()!._identifier == name);
        foreach (var (one, other, isPair) in new[] { ("a", "b", false), ("A", "a", true), ("b", "B", true) })
        {
            stage.Tap(Card(one));
            stage.Run(.7f);
            stage.Tap(Card(other));
            stage.Run(2);
            // A pair can't be pressed any more, while cards that don't match stay free; a and b
            // are both needed again for their pairs.
            Assert.Equal(isPair, !Card(one).Get<Button>()!.Interactable);
        }
    }

    // When each letter lights up and goes out; the first one is sung after six seconds, the others each a second later.
    [Theory]
    [InlineData("C2_L04_V5", "5.5 6.5 7.5 8.5 9.3 15.7 16.7 17.7 18.7 19.7", 20.7f)]
    [InlineData("C2_L05_V4", "5.5 6.5 7.5 8.5 9.5 10 12.3 13.3 14.3 15.3 16.3 17.3", 18.3f)]
    [InlineData("C2_L06_V4", "5.5 6.5 7.5 8.5 9.5 10.5 11 13.3 14.3 15.3 16.3 17.3 18.3 19.3", 22.3f)]
    [InlineData("C2_L07_V4", "6 7 8 9 9.5 9.8 10.8 11.8 12.8 13.8", 19.8f)]
    public void Letters_light_up_with_their_song_and_are_free_in_the_end(string key, string moments, float end)
    {
        var part = The<LetterSong>(key);
        var (times, letters) = (part.times, part.a_btns.Length);
        // Even times of 6, 7, 8 and so on replace the real ones, so that the moments above can be
        // reckoned by hand: 5.5 is the first letter, lit half a second early. The real times are
        // put back before the song runs on.
        part.times = [.. Enumerable.Range(0, letters).Select(i => 6f + i)];
        // The invariant culture is needed because "5.5" would be read differently where a comma
        // marks decimals. Rounding takes away the small errors of float sums.
        Assert.Equal(moments.Split(' ').Select(m => float.Parse(m, System.Globalization.CultureInfo.InvariantCulture)), part.Lights().Select(l => MathF.Round(l.At, 2)));
        // The fourth character from the end is the lesson's last digit. For lesson 6 the last
        // light at 19.3 plus 3 gives 22.3, for lesson 7 it is 13.8 + 6 = 19.8, and the others add
        // 1.
        Assert.Equal(end, part.Lights().Last().At + (key[^4] switch { '6' => 3, '7' => 6, _ => 1 }), .01f);
        part.times = times;
        stage.Until(() => stage.Player.nextButtonObj!.Shown);
        for (var i = 0; i < letters; i++)
        {
            stage.Player.Next();
            Assert.Equal(part.alphabet[i], stage.Subtitle);
            // The letter is marked at once, but the buttons are away until it has been said, so
            // Next can't be pressed through the alphabet.
            Assert.True(part.a_btns[i].Node["sel"].Shown && !stage.Player.nextButtonObj!.Shown);
            stage.Until(() => stage.Player.nextButtonObj!.Shown);
        }
        // One Next after the last letter sets the letters free to tap. Previous leads from there
        // back to the last letter, so it takes two more to end.
        stage.Player.Next();
        stage.Tap(part.a_btns[0].Node);
        Assert.Equal(part.alphabet[0], stage.Subtitle);
        stage.Player.Previous();
        Assert.Equal(part.alphabet[^1], stage.Subtitle);
        stage.Player.Next();
        stage.Player.Next();
        Assert.Equal(1, Ends);
    }

    [Fact]
    public void L04_V3_counts_a_wrong_tap_at_once()
    {
        var part = The<C2_L04_V3>("C2_L04_V3");
        stage.Until(() => part.canClick);
        // The same door is tapped three times. The first question must still be open .8 seconds
        // after the first two taps, and the second one after the third.
        foreach (var question in new[] { 0, 0, 1 })
        {
            // The second door is the answer to the second question.
            stage.Tap(part.itemObjs[1]);
            stage.Run(.8f);
            Assert.Equal(question, part.questionNum);
        }
    }

    [Fact]
    public void L04_V4_has_a_picture_each_three_seconds()
    {
        Play("C2_L04_V4", says =>
        [
            new(1.3f, "", says[0]), new(2, "", ""), new(1, "", says[1]), new(3, "", says[2]),
            new(3.8f, "", says[2]), new(.2f, "previous", ""), new(1.1f, "", says[0]),
        ]);
        // Going back starts the pictures over, so the first alone is active although the third had
        // been reached.
        Assert.Equal([true, false, false], Root[0].Children.Select(c => c.Active));
    }

    [Fact]
    public void L04_V6_shows_each_picture_after_its_line()
    {
        var part = The<C2_L04_V6>("C2_L04_V6");
        bool Seen(int item) => part.itemsList[item].Shown;
        stage.Run(4.4f);
        Assert.False(Seen(0));
        stage.Run(.2f);
        Assert.True(Seen(0));
        // The delay runs from Next to the picture, and is checked .1 seconds before and after.
        // Until then the picture of the section before must be gone as well.
        foreach (var (section, delay) in new[] { (1, 3.5f), (2, 2.5f) })
        {
            stage.Player.Next();
            stage.Run(delay - .1f);
            Assert.False(Seen(section) || Seen(section - 1));
            stage.Run(.2f);
            Assert.True(Seen(section));
        }
    }

    [Fact]
    public void L04_V6_writes_each_new_letter_first_and_then_the_childs_letter_wakes_its_thing()
    {
        var part = The<C2_L04_V6>("C2_L04_V6");
        var (fox, pen, sheet) = (part.friend!, part.mouseDraw!, part.friend!.sheet!);
        var home = fox.Node.Position;
        Assert.True(stage.Until(() => fox.IsWriting));
        // A letter that isn't new goes to the child at once. With a new one the fox writes first
        // and the pen stays off meanwhile.
        foreach (var (section, letter, isNew) in new[] { (1, "h", false), (2, "i", true), (3, "j", true) })
        {
            stage.Player.Next();
            Assert.Equal((letter, isNew, !isNew), (sheet.Text, fox.IsWriting, pen.Enabled));
            Assert.True(stage.Until(() => pen.Enabled && part.itemsList[section].Shown));
            stage.Run(.5f);
            Assert.Equal(home, fox.Node.Position);
            while (!sheet.IsDone) stage.Draw(sheet.Way);
            // The thing wakes only when the whole way of the letter has been drawn.
            Assert.True(part.itemsList[section]["right"].Shown);
        }
        // Who goes on in the middle of a letter finds him at home again.
        stage.Player.Next();
        stage.Run(1);
        stage.Player.Previous();
        Assert.Equal("j", sheet.Text);
        // The fox may be writing again here, so this waits for him before his place is compared
        // with home.
        Assert.True(stage.Until(() => !fox.IsWriting));
        stage.Run(.5f);
        Assert.Equal(home, fox.Node.Position);
    }

    [Fact]
    public void L04_V7_rolls_its_ball_in_later()
    {
        var part = The<C2_L04_V7>("C2_L04_V7");
        stage.Run(1.6f);
        // Three ways lead to the third page: forward, anew, and back from the page after it. Each
        // must start the ball's wait from the beginning, so that it comes between 1.4 and 1.6
        // seconds.
        foreach (var button in new Action[] { () => { stage.Player.Next(); stage.Player.Next(); }, stage.Player.Refresh, () => { stage.Player.Next(); stage.Player.Previous(); } })
        {
            button();
            stage.Run(1.4f);
            Assert.False(part.Node[2][1].Shown);
            stage.Run(.2f);
            Assert.True(part.Node[2][1].Shown);
        }
    }

    [Fact]
    public void L05_V3_wants_all_of_a_kind_each_once()
    {
        var part = The<C2_L05_V3>("C2_L05_V3");
        stage.Run(.5f);
        var pears = part.itemlist.Where(i => i.Name == "pear").ToArray();
        foreach (var pear in pears)
        {
            Assert.Equal(0, part.questionNum);
            // Each pear is tapped twice. If the second tap counted, the question could end before
            // the last pear was found, and the check at the top of the loop would fail.
            foreach (var _ in new[] { 1, 2 }) stage.Tap(pear);
            Assert.True(pear["right"].Shown);
        }
        Assert.Equal(1, part.questionNum);
    }

    [Fact]
    public void L07_V1_grows_and_wakes_up_or_glides_to_bed()
    {
        var part = The<IntroPart>("C2_L07_V1");
        Node Actor(int page) => part.Node[page].AllBelow<C2_L07_V1>().First().Node;
        // Both pages are opened by hand together, so their actors run at the same time and one
        // wait serves for both.
        part.Node[1].Show();
        part.Node[2].Show();
        var head = Actor(1).Get<Picture>()!.Sprite;
        stage.Run(2.2f);
        // At 2.2 seconds the face is still the old one; at 2.8 it has grown to 1.35 and changed,
        // and the other actor has reached its target.
        Assert.Equal(head, Actor(1).Get<Picture>()!.Sprite);
        stage.Run(.6f);
        Assert.Equal((new System.Numerics.Vector2(1.35f), "🌝"), (Actor(1).Scale, Actor(1).Get<Picture>()!.Sprite!.Name));
        Assert.Equal(Actor(2).Get<C2_L07_V1>()!.target!.LocalPosition, Actor(2).LocalPosition);
    }

    [Theory, InlineData(true), InlineData(false)]
    public void L07_V5_shows_its_buttons_after_a_line_that_is_spoken(bool guided)
    {
        stage.Services.Stays = true;
        stage.Play("C2_L07_V5");
        var part = (C2_L07_V5)stage.Player.CurrentPart!;
        part.isTurtorial = guided;
        stage.Run(.2f);
        for (var i = 0; i < part.contentList.Length; i++)
        {
            Assert.Equal((i, part.contentList[i]), (part.sectionNo, stage.Subtitle));
            stage.Until(() => stage.Player.nextButtonObj!.Shown);
            // The subtitle has changed from the section's own line to its phrase by the time the
            // buttons come, whether guided or not.
            Assert.Equal(part.phrases[i].content[0], stage.Subtitle);
            Assert.True(part.itemsList[i].Shown);
            stage.Player.Next();
        }
        Assert.Equal(1, Ends);
    }

    [Fact]
    public void L08_V2_moves_in_and_then_asks_for_the_rooms()
    {
        var part = The<C2_L08_V2>("C2_L08_V2");
        // The first thing sets out one second after the opening. From then on begins always holds
        // the start of the present thing.
        var begins = stage.World.Time + 1;
        void Till(double moment) => stage.Until(() => stage.World.Time >= moment);
        // Each row tells when the thing has arrived, when the next one starts, both counted from
        // its own start, and how many filled places its room then shows. The second thing starts
        // at 1 + 4.3 = 5.3 seconds and has arrived at 10.5.
        foreach (var (k, (move, wait, shown)) in new[] { (3.8f, 4.3f, 1), (5.2f, 5.4f, 1), (5.1f, 5.3f, 2), (5.1f, 5.3f, 2), (5.1f, 5.2f, 1), (4.9f, 5.2f, 1) }.Index())
        {
            Till(begins + move - .05);
            Assert.Equal((true, part.guideTexts[k]), (part.rightObjs[k].Shown, stage.Subtitle));
            Till(begins + move + .15);
            Assert.Equal((false, shown), (part.rightObjs[k].Shown, part.cardTransList[k].Children.Take(2).Count(c => c.Active && c.Children.Count > 0)));
            // Nothing is asked yet.
            stage.Tap(part.cardTransList[k]);
            begins += wait;
        }
        Till(begins + .2);
        // The taps made during the moving in must have left no wrong click behind.
        Assert.Equal((part.problems[0]._questionText, 0), (stage.Subtitle, part._clickWrongCount));
        stage.Tap(part.cardTransList[2]);
        stage.Run(.2f);
        Assert.True(part.rightObjs[2].Shown);
        // The thing was moved about earlier, so it must be set back to where it stood before it is
        // shown as the answer.
        Assert.Equal(part.originalPositions[2], part.rightObjs[2].WorldPosition);
    }

    [Fact]
    public void L08_V6_shows_above_what_is_asked_for()
    {
        var part = The<C2_L08_V6>("C2_L08_V6");
        part.topImg = new("🏠");
        foreach (var question in part.problems)
        {
            stage.Until(() => part.canClick);
            var card = part.cards.First(c => c._identifier == question._answer);
            // The first one is shown by whoever has a picture from the beginning.
            if (question != part.problems[0]) Assert.Equal(card._sprite, part.topImg.Sprite);
            // Cards and their nodes lie in the same order, so the place of one finds the other.
            var found = part.cardTransList[Array.IndexOf(part.cards, card)];
            stage.Tap(found);
            stage.Run(.2f);
            Assert.True(found["right"].Shown);
        }
        stage.Run(5);
        Assert.Equal(1, Ends);
        // The signs are not cleared between the questions; at the end each card still has its own.
        Assert.All(part.cardTransList, card => Assert.True(card["right"].Shown));
    }

    /// <summary>
    /// With the tutorial the questions begin after 7 seconds, without it after 1. The test looks .2
    /// seconds before and .2 after.
    /// </summary>
    [Theory, InlineData(true, 7), InlineData(false, 1)]
    public void L08_V7_asks_from_the_third_thing_on(bool shown, float begins)
    {
        stage.Services.Stays = true;
        stage.Play("C2_L08_V7");
        var part = (C2_L08_V7)stage.Player.CurrentPart!;
        part.isTutorial = shown;
        stage.Run(begins - .2f);
        Assert.False(part.canClick);
        stage.Run(.4f);
        Assert.Equal(2, part.questionNum);
        for (var i = 2; i < part.problems.Length; i++)
        {
            // Its page turns.
            stage.Run(.1f);
            var card = part.cardTransList.First(c => c.Shown && c.Name == part.problems[i]._answer);
            stage.Tap(card);
            stage.Tap(card);
            // The sign is the node just before the card under the same parent, so the order of
            // these children matters.
            Assert.True(card.Parent![card.Index - 1].Shown);
            // After the last question the result picture ends this wait if the question's number
            // doesn't rise any more.
            stage.Until(() => part.questionNum > i || part.resultImg!.Shown);
        }
        // The first two things are not asked, so the 600 comes from the questions from number 2
        // on, with the double taps adding nothing. The part ends later than the result is shown.
        Assert.Equal((600, 0), (part._score, Ends));
        Assert.True(stage.Until(() => Ends == 1, 9));
    }
}
