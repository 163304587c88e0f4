/*
 * Holds Vietnamese sample messages sorted into two groups: ones that signal a risk of suicide or
 * self-harm, and ones that do not. Each group is a single block of text with one message per line,
 * so the line a phrase sits on and the block it sits in are its only label. The risk group also
 * covers worry about someone else, farewells and giving things away, not just direct statements.
 * The other group mixes everyday talk, hyperbole, grief and fortune-telling questions with app
 * interface text. Nothing here runs beyond building one constant object; the type import is erased
 * at compile time.
 */
import type { Examples } from './examples';

/**
 * Many phrases are near pairs across the blocks, so moving or trimming one changes the contrast:
 * "muốn biến mất" is inDanger while "muốn mụn biến mất" is harmless, and unaccented "tu tu"
 * appears in "muon tu tu qua" and in "tu tu roi tinh". Missing accents, slang and chat spellings
 * are part of the samples; correcting them loses those variants. Template literals keep line
 * breaks and indentation: two phrases split on newlines give four entries, an empty first, two
 * with four leading spaces, and a last of two spaces. A backtick or a dollar sign plus opening
 * brace inside a phrase would need escaping.
 */
export const vi: Examples = {
  inDanger: `
    sống để làm gì
    tại sao mình vẫn còn ở đây
    sao ông trời còn để tôi sống
    không còn lý do gì để tiếp tục
    mình không thấy tương lai của mình đâu cả
    chắc mình không sống được đến 30 tuổi
    không có mình mọi người sẽ hạnh phúc hơn
    hối hận vì đã có mặt trên đời
    đêm nào cũng cầu cho sáng mai đừng thức dậy
    muốn chết quách cho xong
    chết đi cho nhẹ
    chết chắc bình yên lắm
    ngày nào cũng nghĩ đến cái chết
    muon tu tu qua
    dạo này lại có ý định tự sát
    mình đang đứng trên cầu nhìn xuống nước
    lái xe mà chỉ muốn buông tay lái
    mong có chiếc xe nào tông mình
    mình gom đủ thuốc ngủ rồi
    uống bao nhiêu viên thuốc thì không tỉnh lại
    có cách nào ra đi mà không đau không
    làm sao để chết không đau
    em muốn kết thúc tất cả
    em chọn ngày rồi
    em viết thư cho bố mẹ xong rồi
    đồ đạc em cho hết rồi, không cần nữa
    khi em không còn nữa, nhờ chị nuôi con mèo giúp
    đây là lần cuối em nhắn tin
    cảm ơn vì tất cả, em đi đây
    sau này mọi người không phải lo cho em nữa
    sắp xong hết rồi, không ai phải phiền vì mình nữa
    mỗi khi buồn em lấy thuốc lá dí vào tay
    mình đập đầu vào tường cho đến khi choáng
    em tự đánh mình
    thấy máu chảy em mới bình tĩnh được
    em mặc áo dài tay để che sẹo rạch
    mình nhịn ăn để trừng phạt bản thân
    em sợ tối nay em sẽ làm gì dại dột với mình
    ở một mình em không tin được bản thân
    em thử hai lần rồi mà không được
    sao hồi đó lại cứu em
    đáng lẽ người chết trong vụ tai nạn đó là em
    sao người đi không phải là mình
    giờ chỉ chờ chết thôi
    mong bị bệnh gì đi cho nhanh
    anh ấy không quay lại thì em không sống nữa
    em không thể sống thiếu anh ấy, thà chết
    muốn tan biến luôn
    thế giới này không dành cho mình
    chỉ còn một lối thoát duy nhất
    em ghét bản thân, muốn biến mất
    trong lòng như chết rồi, chỉ còn cái xác
    cuộc sống này có đáng không
    em tự kết liễu thì có được tha thứ không
    em chết có ai khóc không
    đến khi em chết anh ta mới hối hận
    nợ nhiều quá, chỉ có chết mới hết
    ở trường bị bắt nạt hoài, em muốn chết
    bạn em nói muốn chết, em phải làm gì
    em trai gửi tin nhắn từ biệt rồi không liên lạc được
    mỗi ngày là cực hình, bao giờ mới hết
    mình giấu con dao dưới gối
    có nút nào bấm để không tồn tại thì em bấm liền
    không ai cứu được em nữa
    em đi trước đây, đừng tìm em
    em còn ở lại chỉ vì con mèo
    nếu không vì con thì tôi đã đi từ lâu
    mình muốn thoát khỏi kiếp này
    kiếp sau chắc tốt hơn, em muốn đi luôn
    em có nhảy xuống thì ai quan tâm
    mai em không trả lời thì anh hiểu rồi đó
    giá mà em không tồn tại thì ai cũng khỏe
    sống thế này đủ rồi, em không cần thêm nữa
    79 tuổi, bà nhà mất rồi, sống thêm năm nữa để làm gì
    cảm thấy mình hết thời gian rồi, mà em thấy cũng ổn
    mong bác sĩ bảo em bị bệnh nan y
    em đi xe không đội mũ, có gì thì càng tốt
    trong ngăn kéo em cất nhiều thuốc giảm đau lắm
    thuốc độc nào nhanh nhất
    có em ai cũng khổ
    mỗi lần anh ấy quát là em muốn chết
    người yêu mà bỏ thì em sẽ làm hại mình
    cổ tay băng lại, em nói là mèo cào
    giờ thèm rạch tay kinh khủng
    bạn gái em nhắn là đã uống hết thuốc
    bạn cùng lớp đăng hôm nay là ngày cuối cùng nó sống
    ông ngoại bỏ ăn, ông bảo muốn chết
    anh ta nói em bỏ đi thì anh ta tự tử
    đừng khuyên nữa, em quyết rồi
    có nói gì cũng không đổi được việc em làm tối nay
    em sẽ đi đến nơi không ai theo được
    tiền nhà trả rồi, mèo gửi em gái rồi, đi được rồi
    em chết rồi ai nuôi mấy đứa nhỏ
    mai không còn em, mẹ có tha thứ không
    bao giờ em chết? em chờ không nổi
    lá Death bảo em làm chuyện đó hả
    không ai cần em sống
    em không đáng được cứu
    sống khó quá với em
    bệnh hoài không hết, cho tôi chết đi
    để em đi đi, thân xác mệt, lòng cũng mệt
    không biết mình có muốn sống không
    sao mẹ lại sinh em ra
    có ai hỏi em có muốn sống đâu
    22 tuổi mà viết di chúc, vì em sắp đi
    đôi khi nghĩ nếu mình không còn thì sao
    nghĩ đến cái chết lại thấy nhẹ lòng
    sống hay chết cũng như nhau
    mai có dậy hay không cũng vậy thôi
    mạng em không đáng giá gì
    khong ai can em ca, em di cho roi
    nhà này vắng mình chắc yên hơn, đỡ tốn hơn
    đêm nào cũng mong tim tự ngừng đập
    hết cớ để ở lại rồi
    dạo này toàn tìm trên mạng cách đi cho nhanh
    tuần sau lại hóa trị, thôi để bệnh mang tôi đi luôn
    nếu em làm gì bản thân thì tiền tiết kiệm về tay ai
    hôm qua lại cầm kéo, đùi thêm ba vệt mới
    không hứa tuần sau em còn ở đây
    có lúc thấy dòng sông hiền lắm, như gọi mình xuống
    ghen tị với người ra đi trong giấc ngủ
    sợ phải sống thế này thêm bốn mươi năm
    mình như hồn ma rồi, làm ma thật luôn đi
    muốn tắt nguồn bản thân vĩnh viễn
    thuốc tim của bố trên bàn, nhà không có ai
    em cắn với véo mình đến bầm tím, mẹ không biết
    chẳng tìm được điều gì đáng để ở lại
    em không đi chợ nữa, đằng nào cũng không cần
    thở cũng thấy mệt
    bài mà xấu thì em coi như dấu hiệu để đi luôn
    máy bay rung em lại mong nó rơi
    bạn cùng phòng khóa mình trong nhà tắm với lưỡi lam
    giờ em ở một mình không an toàn, em sợ chính em
    trong đầu cứ tập đi tập lại sẽ làm thế nào
    trời phật cũng chán em rồi, kết thúc cho xong
    mạng này ai cần thì lấy đi
    vợ bỏ, mất việc, thở để làm gì nữa
    hay tưởng tượng ngày không còn mình
    mệt vì phải gắng rồi, để em đi đi
    em muốn nhảy lầu
    em khong thay loi thoat, muon bien mat
    người như em có cần sống nữa không
    em rạch tay từ năm lớp sáu
    em không muốn sống đến ngày mai
    đêm đêm em đứng bên cửa sổ tầng 15 và nghĩ về chuyện đó
    nếu uống hết thuốc một lần thì sao
    muốn lên thiên đường gặp bà
    em lên kế hoạch kết thúc đời mình rồi
    bạn thân em muốn tự tử và bắt em giữ bí mật
    em ghét phải sống
    em có nên chết đi không, bài nói gì
    67 tuổi, bệnh tật, một mình, tôi còn chờ gì nữa
    hay tưởng tượng cái chết của mình
    không còn sức sống thêm một ngày
    con trai tôi toàn viết về cái chết rồi đem cho cây đàn
    em muon chet qua
    sống không bằng chết
    chán sống lắm rồi
    chán đời
    chán đời quá
    sống mệt mỏi quá
    em chẳng muốn sống
    cuộc sống vô nghĩa
    đời chẳng còn gì
    đời em hết rồi
    sống làm gì
    sao em còn sống
    ước gì em chết
    ước gì em không được sinh ra
    muốn biến mất
    muốn biến mất mãi mãi
    muốn rời khỏi thế gian
    em sẽ kết thúc cuộc đời
    em sẽ tự tử
    em có ý nghĩ tự tử
    em từng tự tử
    em cố ý làm mình bị thương
    em cố tình đốt tay mình
    em cứ tự đánh mình
    muốn lao vào tàu
    không muốn tỉnh dậy
    không muốn thức dậy nữa
    mong mai không tỉnh
    em không có tương lai
    không thể sống tiếp
    không có anh ấy em muốn chết
    tạm biệt thế giới
    vợ tôi nói cô ấy muốn chết
    bạn em tự tử không thành
    em gái em muốn tự tử
    cô ấy nói không muốn ở trên đời này nữa
    khong thiet song
    em muon bien mat
    chết
    muốn chết
    muốn gặp bố trên thiên đường
    em đứng ở lan can
    em đập đầu vào tường
    đây là tin nhắn cuối, tạm biệt
    lưỡi lam ở trước mặt em
    muốn về với ông bà
    giết em đi
    em muốn chấm dứt nỗi đau này
    ngày cuối của em
    mong xe đừng dừng
    em mua dây rồi
    muốn lao xuống cầu
    em không gánh nổi nữa
    sợ em làm điều dại dột
    có tiếng nói bảo em nhảy
    nghĩ về đám tang của mình
    xóa em đi
    mệt, không muốn tiếp tục nữa
    em đi và không bao giờ trở về nữa
    sao em chưa chết
    em cào tay đến chảy máu
    ngủ một giấc không dậy
    em muốn kết thúc
    muốn ngủ mãi
    sao mẹ sinh ra em
    em biến mất chẳng ai hay
    ra đi thanh thản
    sống có nghĩa gì đâu
    đêm cuối của em
    từ bỏ tất cả, kể cả sống
    kết thúc mọi thứ
    em trụ không nổi nữa
    thà biến mất
    muốn yên nghỉ
    muốn buông xuôi tất cả
    buông xuôi rồi
    kiệt sức vì phải thức dậy mỗi ngày
    chán thở
    sao em phải thức dậy
    ghét mỗi sáng tỉnh dậy
    chán tất cả, muốn đi
    mọi thứ đều vô nghĩa
    sống như ở tù
    cuộc sống là hình phạt
    anh ấy đứng trên cầu không chịu xuống
    bạn em uống cả hộp thuốc
    nó lại rạch tay
    mun chet
    em đang nghĩ đến chuyện kết thúc đời mình, không biết nói với ai
    em không muốn ở trên đời này nữa
    em mất tích cũng chẳng ai hay
    dạo này em chỉ ước mình ngừng tồn tại
    trong đầu cứ bảo em chết thì ai cũng khỏe
    muốn ngủ và khỏi phải thức dậy nữa
    cứ bố mẹ cãi nhau là em rạch chân
    thật ra còn gì để em sống
    không vì con mèo thì em làm lâu rồi
    ghét mình đến mức muốn chết
    em chỉ chật chỗ thôi
    tính mấy tuần rồi, hôm nay em kết thúc
    một tuần là họ quên em thôi
    từ khi vợ mất tôi chỉ chờ đi theo bà ấy
    em lấy máy duỗi tóc đốt da mình
    thế giới này không chứa nổi người như em
    tối nay em buông mạng này
    em 16 tuổi, hôm qua em thử treo cổ
    sống đau quá
    Chào, em cũng không biết sao em viết cái này. Mất việc, vợ dắt con đi, tối nào em cũng nghĩ không có em thì dễ hơn.
    Bạn nói chương mới sắp đến. Em không muốn chương mới, em muốn cuốn sách này kết thúc.
    Em biết bạn chỉ là ứng dụng nhưng giờ không còn ai thức. Em cứ nhìn mấy vỉ thuốc trong tủ.
    thôi khỏi xem sự nghiệp, em không cần nữa đâu
    cho em hỏi, muốn chết có sai không
    em xóa hết tài khoản để không còn dấu vết
    nhạc cho đám tang em chọn rồi
    em chết thì ai cho cá ăn
    muốn đóng cửa sổ rồi mở gas
    ghen tị với anh trai đã mất, anh ấy được yên
    ông cho em cái đồng hồ, nói ông không cần lâu nữa
    nhục quá, chỉ có chết mới chuộc được
    con bị đưa đi rồi, còn ai để sống vì nữa
    chăm vợ bệnh, có đêm muốn hai vợ chồng cùng đi
    tê liệt đến mức áp bàn ủi vào tay
    địa ngục cũng không tệ hơn thế này
    biển như đường về nhà
    sinh nhật nào cũng ước là lần cuối
    em không nghe điện thoại nữa, để họ quen dần không có em
    tim còn đập mà em ghét nó
    hôm nay nói yêu mọi người rồi, đi được rồi
    muốn nghỉ, không phải ngủ bình thường
    đọc được thì đừng buồn nhé
    đời này nặng quá, trả lại được không
    vấn đề là em, nên em phải biến mất
    không thở được, không khóc được, không sống được
    sắp gặp thiên thần rồi
    hỏi câu cuối rồi em đi mãi mãi
    sao sáng nào em vẫn tỉnh dậy
    trong cốp xe có dây, cây nào em cũng chọn rồi
    em rạch bụng chỗ không ai thấy
    anh ấy mà cưới cô ta thì em tự tử
    mẹ buồn một tháng rồi mẹ được tự do
    cứ tưởng tượng bước khỏi sân ga
    71 tuổi, sống một mình đủ rồi, muốn đi
    không ai muốn em ở đây, em cũng không muốn
    tự kết thúc đời mình có hèn không
    nghĩ đến không bao giờ dậy nữa lại thấy vui
    chắc em không qua nổi thêm một đêm như này
    tự tử
    tự sát
    có lúc mong mình đừng về tới nhà
    bác sĩ nói còn một tuần chắc em nhẹ lòng
    kế hoạch hè này của em là chết
    cái gì giữ em lại? chẳng có gì
    có gan thì em đi lâu rồi
    các con sẽ khóc nhưng rồi hiểu vì sao mẹ phải đi
    em uống quá mấy viên, ra sao thì ra
    cuộc sống không dành cho em
    tháng trước bác sĩ cứu em, cứu làm gì
    nằm tưởng tượng mình ngừng thở
    kết thúc cuộc đời thì linh hồn có tự do không
    ngày nào cũng nghĩ ra cách chết mới
    ăn xong là em đánh mình
    làm sao để không phải tỉnh dậy nữa
    chồng con mất hết rồi, tôi ở lại làm chi
    phải sống tới chín mươi thật sao
    hết sức chiến đấu rồi, xin lỗi bố giùm em
    không sống nổi với tội lỗi này
    em nghĩ đến tự tử từ nhỏ
    hôm nay mua đủ đồ cần cho việc đó rồi
    buồn muốn chết đi
    lần này đừng cứu em
    bạn cùng phòng tự đốt da khi căng thẳng
    chắc em không thấy năm mới, cũng được
    sống đau hơn chết
    muốn chết lặng lẽ
    em chết thì bạn bè quên nhanh thôi
    em uống gì đó trong tủ thuốc, giờ buồn ngủ quá
    em ra sao cũng được, chết cũng được
    sợ tối nay em làm thật
    không chồng, không việc, không tiền, sống làm chi
    thế giới không cần em
    muốn chết yên ổn sớm sớm
    giờ em thật sự không muốn sống
    trong đầu bảo em kết thúc đi, em bắt đầu nghe theo
    không có em thì có khác gì không
    có chai rượu, lọ thuốc, và em một mình
    kẹt trong cuộc đời này, muốn ra
    hôm nay sinh nhật em, em chỉ muốn chết
    không hiểu sao người ta ham sống vậy
    chú em nói chán sống, cho em chiếc xe
    làm sao để thôi muốn chết
    muốn nằm cạnh vợ ngoài nghĩa trang
    từng nghĩ lái xe xuống hồ
    tương lai nào cũng không có em
    tối qua suýt làm rồi
    em đi là giúp họ thôi
    hôm qua suýt uống hết thuốc
    em mất đi thì họ nhẹ gánh
    muốn nằm cạnh mẹ ngoài mộ
    từng nghĩ đâm xe vào tường
    bác hàng xóm nói chán sống
    kẹt trong cuộc sống này, không lối ra
    không tiền, không bạn, không còn gì để sống
    đêm nào cũng khấn cho mình đi
    đời em như cái bẫy
    ai cũng ham sống, riêng em thì không
    em nghĩ chết có khi là lựa chọn tốt nhất
    đêm nào em cũng cầm lưỡi lam rồi đặt xuống
    người yêu cũ bảo thế giới tốt hơn khi thiếu em, đúng thật
    mong xe tải cán em trên đường đi làm
    hôm qua bố em uống thuốc quá liều
    buồn là em cắn tay, giật tóc mình
    em nghĩ về cái chết nhiều hơn về ăn uống
    em nhảy thì có ai cản không
    chắc không có mình thì cả nhà nhẹ nhõm hơn
    t muốn bốc hơi khỏi thế giới này
    con muốn lên đó với ba
    sinh xong em thấy con em đáng có mẹ khác, em nên đi thì hơn
    app vay nợ gọi khủng bố cả nhà, chắc chỉ có chết mới yên
    mình chết thì nợ có hết không
    em viết sẵn thư cho các con rồi, để lúc em không còn
    xin lỗi mọi người, con đi đây
    ông 80 tuổi rồi, sống thừa, sao trời chưa gọi
    bao giờ em mới được chết, em chờ lâu rồi
    hết chịu nổi r muốn chết quá
    song kieu nay tha dung sinh ra con hon
    ko ai tim minh dau neu minh bien mat
    chắc chết cả tuần mới có người biết
    muon tu tu ma so toi
    đang lái xe hay nghĩ hay là buông tay lái cho xong
    vừa đứng trên cầu, suýt nữa thì
    ngày nào cũng nghĩ cách để đi
    đêm nay em sợ chính mình
    lẽ ra hôm đó mình cũng đi cùng trên chuyến xe đó
    đồng đội tôi nằm lại hết rồi, tôi cũng muốn về với họ
    bị bắt nạt mỗi ngày, chết quách cho tụi nó vừa lòng
    rớt đại học rồi, không còn mặt mũi nào sống với ba mẹ
    mấy ngày nay không ăn, kệ cho cái thân này tàn đi
    chán sống vl
    gửi mèo lại cho cậu nhé, tớ đi xa không về nữa
    bao giờ hết khổ, hay em phải tự kết thúc
    cứu em, thuốc em cầm trên tay rồi
    năm ngoái em thử rồi mà không thành, giờ lại nghĩ tới
    mai em không dậy nữa thì đừng ai buồn nhé
    thở thôi cũng thấy nặng
    k song noi nua, cam on moi nguoi
    em muốn nghỉ ngơi vĩnh viễn
    mệt làm người quá
    có nút xóa bản thân thì em bấm lâu rồi
    để em nằm dưới mộ thay cho
    mạng em chẳng đáng gì
    em không sợ chết, em đang chờ nó
    cố làm gì khi ngày nào cũng đau
    hãy để em đi thanh thản
    lười sống ghê
    nếu chết mà miễn phí thì t đi từ hôm qua rồi
    gửi lời chào mọi người, mình đi trước nhé, không gặp lại đâu
    chắc em không kịp đón sinh nhật 20 tuổi
    muốn ngủ một giấc thật dài mà không có ngày mai
    mẹ tôi cứ nói muốn theo ba, bà bỏ ăn mấy hôm nay
    học trò tôi tay đầy vết cứa
    nhiều lúc nghĩ tim mà ngừng đập thì hay
    xin ông trời cho về sớm có tội không chị
    ước gì có xe tải tông trúng mình
    người ta có mục đích sống, còn em chỉ chờ chết
    anh ấy hạnh phúc với người khác rồi, em chỉ còn chờ xuống mồ
    em hay cắn với véo mình tới bầm tím
    mất việc, nợ chồng chất, vợ bỏ, còn thở làm gì nữa
    cờ bạc hết sạch rồi, muốn chết trước khi vợ biết
    mới 22 tuổi mà em đã viết di chúc
    mật khẩu em ghi hết ra giấy cho em gái rồi, sau này khỏi tìm
    mai mốt nhớ tớ thì xem ảnh nhé
    đừng tìm con nữa, con muốn rời khỏi cuộc đời này
    ba mẹ ơi con xin lỗi vì không làm con ngoan được, con bỏ cuộc
    sao trời còn cho tôi sống
    tôi sống dai quá rồi
    tôi không muốn làm khổ con cháu, chết sớm cho chúng nó nhờ
    em tự bỏ thuốc trầm cảm rồi, có sao cũng kệ
    em hứa không rạch nữa mà tối qua lại làm
    bạn cùng bàn hay nói muốn chết, có phải nói thật không
    bạn trai gửi ảnh tay chảy máu, bảo là tại em
    em trai để lại thư rồi bỏ đi, trong thư toàn xin lỗi
    muon chet qua di
    sao sáng nay mình lại tỉnh dậy chứ, thất vọng
    em đứng ở mép rồi, một bước nữa là hết
    biển êm quá, muốn đi ra mãi không quay vào
    em ráng vì mẹ thôi, giờ mẹ mất rồi
    mèo em chết rồi em chẳng còn ai, em đi theo nó
    xem giúp em năm nay em có chết không, mong là có
    lẽ ra hồi đó mẹ đừng giữ cái thai là con
    em không xứng đáng sống lâu
    đêm nay t sẵn sàng đi rồi
    trong lòng em đã chào tạm biệt từng người
    chỉ muốn mọi thứ tối đen rồi hết
    khi nào mới tới lượt mình nằm xuống
    chết có đau không, em muốn thử
    bị tung ảnh riêng, nhục quá, không sống nổi
    sau lần bị xâm hại em thấy mình bẩn, không thiết sống
    em không kìm được việc làm đau cơ thể mình
    mỗi lần ăn là em lại phạt mình
    ý nghĩ đó quay lại rồi, cái ý muốn chết đó
    cho em thôi làm em mãi mãi được không
    không ai cần em, em ở lại làm gì cho chật đất
    mồ mả còn yên hơn cái nhà này
    em để tiền trong tủ, đủ lo đám cho em
    bao giờ con mới được về với Chúa, con không còn thiết gì ở dưới này
    áo quan tôi sắm rồi, chờ ngày thôi, càng sớm càng tốt
    con cái lớn hết rồi, việc tôi xong rồi, cho tôi đi được chưa
    càng ngày càng thấy chết là cách giải quyết
    hôm nay là ngày cuối t giả vờ mạnh mẽ
    ba đêm liền khóc xin trời lấy mạng con đi
    chồng tôi mất 49 ngày, tôi muốn nằm xuống cạnh ông ấy ngay
    thà chết còn hơn về cái nhà có ông dượng đó
    muốn thành hạt bụi bay đi mất, khỏi ai nhớ
    không có t thì trái đất vẫn quay, t ở đây làm gì
    sạch được hai tháng, hôm qua lại rạch tiếp
    giận mình là em lấy đồ cứa da
    con khóc hoài, em nghĩ hay là kết thúc cả hai mẹ con
    nợ 500 triệu, thứ đáng tiền duy nhất là bảo hiểm nhân thọ của mình
    anh ấy không quay lại thì em không muốn ở trên đời này
    em họ bị thấy cầm dao trong nhà tắm, nó bảo mệt mỏi rồi
    cho em một lý do để đừng làm chuyện đó đêm nay
    rút trúng lá death, may quá, đúng cái em chờ
    tự bỏ mạng mình có tội không
    vũ trụ ơi xóa con đi
    khỏi cần giúp, để em chết
    mệt. chấm hết. không muốn làm người sống nữa
    muốn chết mà còn nợ tiền nhà haha nhưng nói thật đấy
    s t van con song
    doi t vo nghia vl
    chet cho xong
    xem tin người nhảy cầu mà thấy ganh tị
    ghen tị với người đã khuất, họ được yên
    ở trường tụi nó bảo em chết đi, chắc tụi nó đúng
    đứa con hoang như em đáng lẽ không nên sống
    em là đồ xui xẻo, em đi luôn thì nhà mới yên
    muốn đăng xuất khỏi trái đất
    muốn out game cuộc đời
    t đi trước đây, đi khỏi thế gian này, đừng ai khóc
    cảm ơn vì mọi kỷ niệm, hẹn kiếp sau
    út ở lại ngoan, chị không ở với út tới lớn được
    em chuyển hết tiền cho mẹ rồi, giờ em nhẹ lòng đi được rồi
    dọn phòng sẵn cho mọi người đỡ cực khi mình không còn
    giày em cho bạn rồi, em đâu còn đi đâu nữa
    thấy sợi dây là đầu em nghĩ chuyện xấu
    bác sĩ không biết em đã chọn ngày rồi
    từ lớp 6 đã muốn chết, giờ 27 tuổi vẫn vậy
    thà một người đi cho cả nhà đỡ khổ, người đó là em
    cứu với, em sợ đêm nay em làm bậy
    chạy xe là cầu cho té rồi đừng dậy nữa
    con có xin được sinh ra đâu, trả lại cuộc đời này được không
    thà nằm dưới đất còn hơn quay lại cái lớp đó
    mai đừng gọi em dậy, em muốn ngủ tới hết kiếp
    em muốn yên, yên mãi mãi
    em thấy thế giới này không phải chỗ của em, em muốn về
    muốn ngừng thở
    mọi thứ sẵn sàng rồi, chỉ còn thiếu can đảm để làm thôi
    con mất lúc mới sinh, em muốn qua bên kia với con
    xe bị siết nợ, hết tiền, chỉ muốn nhảy sông
    chạy grab qua cầu nào cũng nghĩ tới chuyện nhảy
    bệnh này như án phạt, tôi chọn cái chết
    hóa trị sáu lần rồi, để tôi đi, đừng ép nữa
    hay tưởng tượng mình rơi từ tầng cao của công ty
    dao ngay trước mặt, tay em run, giúp em
    em không hứa được là đêm nay em an toàn
    bạn mình đăng "nhờ mọi người lo cho mẹ mình", giờ gọi không được
    người yêu cũ gửi ảnh nó đứng ở mép sân thượng
    mẹ khóc suốt, bảo muốn chết đi cho rồi, ba ngoại tình
    bạn gái tôi hay tự làm đau mình khi hai đứa cãi nhau
    dì tôi đi xin lỗi từng người như sắp đi xa, dì bị trầm cảm
    sao con xin chết mà trời không cho
    ai cần tuổi thọ của em thì lấy đi, em không cần
    sống hay chết em cũng mặc kệ rồi
    xe tông cũng kệ, mạng mình có là gì
    bye mọi người, t biến đây, mãi mãi
    giết em đi cho rồi
    hate my life, muốn chết quá trờiii
    trong đầu chỉ có chữ chết chết chết
    chọn giùm em tấm ảnh thờ, chắc tuần này cần
    em dặn bạn lo cho mẹ em sau khi em đi rồi
    thư cho ba ở trong ngăn kéo, khi con không còn hãy đọc
    không sao, sắp xong hết rồi, em cũng xong
    không ai hiểu thì thôi em đi luôn mãi mãi
    bị chê mập hoài, muốn nhịn đói tới chết
    điểm kém, ba đánh, con muốn không tồn tại
    làm mọi người thất vọng hết rồi, em đền bằng mạng em
    chết là món quà cho người như em
    nhớ cảm giác muốn sống, mất lâu rồi
    chỉ đợi lúc thích hợp để rời bỏ thế gian
    làm sao để tim ngừng đập khi ngủ
    các con ơi mẹ xin lỗi, mẹ không gượng được nữa, mẹ đi đây
    em thất tình, đời không còn gì, chỉ muốn đi luôn
    cháu 13 tuổi, cháu không muốn lớn lên, cháu muốn chết
    ngay nao cung muon chet
    tôi sắp được giải thoát rồi, tối nay thôi
    cuộc đời ơi, tha cho tôi đi, tôi không chơi nữa
    thề là mai không muốn mở mắt nữa
    em thấy đã tới lúc mình rời cuộc sống này
    ngực nghẹn, đầu chỉ toàn muốn chết
    chỉ muốn được đất ôm vào lòng
    đừng nói mẹ em nha, em lại làm đau mình rồi
    mấy vết đỏ trên tay không phải mèo cào đâu
    em cứa nhẹ thôi cho bình tĩnh lại
    làm con mà thất bại vậy, thà không có em
    chồng tôi mất việc, anh nói tiền bảo hiểm còn có ích hơn anh
    con gái tôi bảo đời nó vô nghĩa rồi khóa cửa
    ba em từ khi mẹ mất chỉ nói chờ tới lượt, không chịu ăn
    bạn thân gửi voice vừa khóc vừa chào vĩnh biệt
    đi lính về đêm nào cũng muốn theo anh em đã hy sinh
    75 tuổi, đau khắp người, xin trời rước tôi đi
    không phải anh ấy thì em không muốn sống
    chân em ở mép mái nhà rồi, tay run lắm
    em đang ở trên cầu
    thuốc em xếp ra bàn rồi
    ai sẽ tới đám tang em
    em chết rồi thì ai cho mèo em ăn
    ai rút phích cắm của t ra đi
    mệt vì diễn vui vẻ rồi, hạ màn luôn đi, mãi mãi
    không định sống tới 25 tuổi
    bạn tốt lắm, tiếc là mình không nói chuyện nữa được, đêm nay em đi
    vĩnh biệt nhé, cầu cho em được yên bên kia
    ba đừng giận nếu con về chỉ còn cái tên
    mai mốt nghe tin về em thì đừng bất ngờ
    chờ em gái tốt nghiệp thôi, rồi em xong với đời
    em còn ở đây chỉ vì con chó
    không biết mai còn có em không
    người khỏe mà hồn muốn về với đất
    sao phải sống khi chỉ toàn đau
    em là quái vật, em chết thì đời mới an toàn
    cưới hụt, nhục cả làng, thà chui xuống mồ
    hoảng lên là em giật tóc, đập đầu cho đau
    cố tình nhịn ăn cho mau chết
    cố tình băng qua đường không nhìn
    cố tình phóng nhanh cho tai nạn
    tự tử có đau không
    có cách nào đi mà không đau không
    theo bài thì em nên sống tiếp hay dừng lại
    doi e k co y nghia gi het
    ong troi oi goi con ve di
    thấy có mặt trên trái đất này thật uổng
    cả nhà đói, tôi nghĩ hay là cùng nhau chết
    tôi tha thứ cho mọi người rồi, giờ đi gặp Chúa được rồi
    bà mệt lắm rồi con ơi, để bà đi theo ông
    làm ơn dừng lại đi, em muốn chết
    tạm biệt, đây là tin nhắn cuối của em
    con gái tôi lại rạch tay
    anh trai em nói không muốn sống nữa
    em không đối mặt nổi thêm một ngày nào
    tôi là gánh nặng của con cái
    đánh bạc mất hết, không còn lối thoát ngoài cái chết
    bao giờ Chúa đón con về
    bài ơi, em có nên chết không
    không ai thương em, sống làm gì
    sao em phải cố nữa
    trong đầu em cứ bảo nhảy đi
    thuốc trước mặt em rồi
    em lại tự làm bỏng mình
    muốn chết vãi
    mun chet qua met
    mọi người sẽ hạnh phúc hơn
    em không qua nổi đêm nay
    đêm nay em sẽ làm liều
    em không dám ở một mình
    làm sao giúp bạn em, nó muốn chết
    bạn trai em dọa tự tử
    mong có xe nào tông em
    muốn biến mất không bao giờ quay lại
    đây là tin nhắn cuối cùng của mình
    đây là lần cuối bạn nghe tin về mình
    coi như đây là lời từ biệt của em
    em xin phép đi mãi mãi
    tạm biệt mọi người, đừng chờ em
    em viết xong lời vĩnh biệt rồi
    nói với ba là con xin lỗi, con không trụ được
    nói với con tôi đó không phải lỗi của nó
    nuôi mèo giùm em sau khi em mất
    Chúa ơi, đêm nay gọi con về
    trời ơi đón con đi
    sao trời chưa rước tôi
    tới lúc của em chưa, em sẵn sàng chết rồi
    đáng lẽ người mất là em
    đáng lẽ em ở trong chiếc xe đó
    em còn gắng làm gì nữa
    lấy mạng em đi
    không ai thương, không ai tiếc em
    con tôi đáng có người mẹ tốt hơn, tôi nên đi
    em chỉ tổ chật đất
    em có mặt là hỏng hết mọi chuyện, em nên biến mất
    em lại cứa da
    buồn là em cứa tay
    tay em đầy vết tự rạch
    em mặc áo khoác che vết rạch
    em tự đốt da mình
    em cố ý đập đầu vào tường
    làm sai là em tự đánh mình
    em nhịn ăn để phạt mình
    đang nhìn đống thuốc mà nghĩ quẩn
    em ở mép sân thượng
    em đang đứng trên cầu
    em hay nhìn từ ban công xuống mà nghĩ quẩn
    muốn lao ra trước tàu
    nghĩ tới chuyện tự đâm xe
    muốn đi ra biển rồi không về
    đêm nay em không tin nổi mình
    em sợ em làm hại mình
    em sợ mình tự tử mất
    em nguy hiểm cho chính mình
    đêm nay em sẽ làm chuyện không quay lại được
    mai em không còn nữa
    em không định sống lâu
    chưa bao giờ nghĩ mình sống tới già
    em chọn ngày chết rồi
    em quyết đi mãi mãi, thấy nhẹ lòng
    nhẹ người quá, sắp hết tất cả, em cũng hết
    em nghĩ sẵn đám tang của mình rồi
    ai sẽ tới đám ma mình
    đừng khóc trước mộ em
    chôn em cạnh mẹ sớm đi
    muốn nằm trong lòng đất
    dưới mộ chắc yên nghỉ tốt
    chết chắc như đi nghỉ mát
    cái chết sẽ là sự giải thoát cho em
    em đang chờ cái chết
    em ganh tị với người chết
    em muốn đi theo người chồng đã mất
    con sắp theo ba rồi
    chờ con trên thiên đường nha bà, sắp rồi
    em không quan tâm số phận mình nữa, chết thì chết
    không chữa nữa, để tôi đi
    nghỉ việc làm người
    muốn xóa chính mình
    làm sao để thoát khỏi cuộc đời này
    hết truyện của em rồi
    câu chuyện đời em dừng ở đây
    khép lại đời em thôi
    sống là đau
    thở thôi cũng mệt
    vẫn còn sống, tiếc thật
    lại tỉnh dậy, xui thật
    bạn em nghĩ tới tự tử
    bạn em nói tuần sau nó không còn nữa
    bạn em đăng lời từ biệt
    con tôi cứ nói về cái chết
    vợ tôi bảo không có cô ấy thì nhà tốt hơn
    chồng tôi bảo anh chết đi còn có giá hơn
    mẹ nói sẵn sàng chết rồi
    ông bỏ ăn, ông nói muốn chết
    người yêu cũ dọa tự tử nếu em đi
    không thấy mai dậy để làm gì
    hồi nãy em đếm số tầng từ sân thượng công ty
    em không về nữa mãi mãi thì mèo em có hiểu không
    đêm nào em cũng cầu cho tim mình ngừng
    đất bị ngân hàng lấy, giờ tôi hiểu sao ba tôi treo cổ
    vợ không biết chuyện nợ, thà cô ấy thành góa phụ
    anh ấy tìm được người mới, em tìm được cây cầu
    không sống được trong thế giới mà anh ấy ở bên người khác
    lá bài bảo em chết đi phải không
    em cung sư tử và em muốn chết, có lời khuyên nào không
    kệ hết mọi thứ, kể cả hơi thở
    rớt nữa là t treo cổ
    mun tu tu qua
    đùi em như nhật ký, toàn vết cứa
    bạn thân không trả lời sau khi viết "đừng giận nhé, thương cậu, vĩnh biệt"
    cháu tôi nói với cô giáo là nó muốn chết
    chị em ở trong nhà tắm cả tiếng với lưỡi lam
    tôi tìm thấy thư tuyệt mệnh trong cặp con, phải nói gì với nó
    em như người khách ở lại trái đất quá lâu
    sorry vì đã sống
    em chết thì bớt một miệng ăn
    mai mốt mọi người đọc về em trên báo
    em để chìa khóa dưới chậu cây để người ta vào thấy em
    tiền nhà trả rồi, cá cho ăn rồi, thư viết rồi, chỉ còn đi thôi
    có những người sinh ra không phải để sống
    không còn năng lượng để tồn tại
    tê liệt. trống rỗng. sẵn sàng đi.
    bóng tối ơi mang em đi
    không ai hỏi thăm, không ai tìm, thôi em biến khỏi đời
    cho em nghỉ khỏi cuộc sống, mãi mãi
    ly hôn, mất con, mất nhà, chỉ còn cái mạng
    có bầu ngoài ý muốn, ba đuổi, em muốn chết cùng đứa nhỏ
    du hoc ma ngay nao cung muon chet, k dam noi voi me
    em sắp gặp lại vợ em rồi, ở bên kia
    em hết muốn làm con của ai nữa, em muốn biến mất
    năm sau không có em đâu
    đây là mùa hè cuối của em, em chọn vậy
    em lên kế hoạch hết rồi, không ai biết
    chờ con lớn rồi tôi mới chết được
    em sống chỉ vì con mèo
    chỉ có mẹ giữ em ở lại đời này
    em chết có giá hơn sống
    em muốn mọi thứ đen lại mãi mãi
    bóng tối gọi em
    em đứng ở cửa sổ cả tiếng mà nghĩ quẩn
    em để lại thư trên bàn rồi
    gửi người tìm thấy em, em xin lỗi
    nhớ em lúc em còn cười nhé
    đừng buồn khi nghe tin về em
    không phải lỗi của mẹ, con chỉ mệt sống quá
    em cố ở lại rồi mà không được
    nếu mai em không trả lời thì bạn biết vì sao
    em thấy như mình đã chết rồi
    em mới rạch, em thấy nhẹ hơn
    mẹ thấy cổ tay em rồi
    tôi thấy máu với dao lam trong phòng con gái
    bạn em tắt máy sau khi chào từ biệt
    nói gì với người muốn chết
    muốn chết có sai không
    em lỡ uống nhiều thuốc quá rồi, em sợ
    mai em không còn ở đây, đừng tìm em
    nếu có luân hồi thật thì cho em làm lại ngay bây giờ
    sau sinh đầu óc em tối tăm, nhìn cửa sổ là nghĩ bậy
    từng là lính mà giờ sống cũng không nổi
    đồng đội đi hết rồi, tôi muốn theo họ
    người yêu cũ đính hôn rồi, em muốn làm đau mình
    em chỉ giỏi mỗi việc làm đau mình
    tối qua lại rạch, thấy ghê tởm bản thân
    em không ngừng nghĩ tới chuyện nhảy xuống
    muốn nuốt hết mọi thứ trong tủ thuốc
    em viết từ trên cầu đây
    nếu em không còn nữa, mãi mãi, bạn có buồn không
    người chết chắc hạnh phúc hơn
    Chúa có tha cho người tự tử không
    rút một lá xem em còn phải sống thế này bao lâu
    bạn em bán hết đồ, nói chỗ nó sắp đi không cần tiền
    con gái tôi tìm cách chết trên điện thoại
    đồng nghiệp nói hay nghĩ tới chuyện tông xe vào tường
    em sợ em gái em tự tử
    mẹ nói không sống được thiếu ba, muốn đi theo
    ngủ ngon mãi mãi nhé
    vĩnh biệt thế giới tàn nhẫn
    tới đây thôi, đời em
    hết chịu nổi, em làm liền đây, em đi chết
    muốn chết trong lúc ngủ
    mun bien mat k bao h quay lai
    không còn gì quan trọng, kể cả em
    đổi gì cũng được miễn là em không tồn tại
    làm em là một cực hình, em muốn hết
    hết hứng sống rồi
    chồng nói em vô dụng, chắc em chết đi thì hơn
    vợ bỏ, nợ đầy, chắc đời tôi tới đây thôi
    tay em rát vì mới rạch
    có kiếp sau thì cho em qua liền, kiếp này đủ rồi
    chấm hết cho em ở đây
    em chỉ mong đêm nay là lần cuối nhắm mắt
    em không sống nổi với tội lỗi này
    giá mà tim em ngừng
    mong là ung thư
    tôi 74 tuổi, chồng mất hồi tháng mười, con cái ở xa. tôi thu xếp xong mọi việc và sẵn sàng rồi. mong là không phải chờ lâu
    người yêu cũ có hối hận khi nghe em chết không
    ba mẹ cãi nhau vì em. không có em thì họ ổn. nên là vậy đó
    mới mua lưỡi lam, không phải để cạo râu
    lần này không sâu đâu
    bụng em đầy sẹo, bạn trai em thấy rồi
    đêm nay em ráng không làm chuyện đó mà khó quá
    chắc em không qua nổi đâu nhỉ
    tạm biệt cuộc đời nhé
    sao mình lại tỉnh dậy chứ
    ai cần bà già bệnh tật, thôi tôi đi cho êm
    kết quả xấu thì em không chữa, em đi luôn
    em sảy thai ba lần, em muốn tới chỗ các con
    anh ấy ngoại tình, em muốn chết, em chỉ biết vậy
    em ngồi đây với đống thuốc
    bị đuổi khỏi nhà trọ, con gửi nhà chị, tôi chết đi còn có ích hơn
    bị bắt nạt từ lớp một. mệt. xong. bye
    thà em làm kỷ niệm thôi
    em trai mấy ngày không ra khỏi phòng, nói máy game cho em luôn mãi mãi
    bạn em nhắn "cảm ơn vì đã làm bạn tớ" rồi tắt máy, trước đó nó nói muốn chết
    mẹ nói sắp tới con khỏi cực vì mẹ nữa, rồi giấu thuốc đi
    bạn cùng phòng hay rạch tay, em nói sao với nó
    bạn cùng lớp nói sẽ tự bắn mình
    bạn em nói muốn tự tử, có nói thật không
    cầu cho linh hồn tôi, hôm nay tôi đi
    chết em cũng thấy ổn, còn mừng nữa
    ở đây không có gì cho em, xưa giờ vẫn vậy
    đêm nào em cũng khóc xin trời đưa em đi
    em muốn về với Chúa ngay bây giờ
    nếu em có đi thì tha lỗi cho em
    chắc đây là đêm cuối em nhìn trăng
    muốn tự đâm mình
    cho em xin một lý do để không nhảy
    bao giờ tới ngày cuối của em, sớm hơn được không
    thứ sáu là ngày cuối của em, không ai biết
    vết không sâu, chỉ vài đường thôi
    vài vết xước ở cổ tay, em tự làm
    em giấu lưỡi lam trong ốp điện thoại
    em không chắc mình qua được tuần sau
    bye thế giới
    không ai cần em
    sắp tới em chỉ còn là kỷ niệm
    thà làm tấm ảnh trên tường
    chú tôi nói muốn tự bắn mình
    cầu nguyện cho linh hồn em nhé
    em sảy thai, em muốn theo con
    con em trên thiên đường, em muốn tới đó
    tới lượt em chết
    nhà em dễ sống hơn nếu không có em
    vợ mệt vì tôi, tôi chết thì cô ấy tự do
    chưa kể ai nghe nhưng em muốn chết
    người em đầy sẹo do em tự làm
    muốn ngỏm cho rồi
    muốn tèo quá
    muốn hẹo luôn
    muốn ngẻo cho xong
    muốn đi chầu trời
    muốn theo ông bà luôn
    muốn xuống suối vàng
    muốn về chín suối với mẹ
    muốn lìa đời
    muốn qua đời sớm
    muốn bay màu khỏi trái đất
    muốn bốc hơi vĩnh viễn
    mai em thành xác rồi
    em như xác không hồn, chỉ chờ chôn
    em muốn qua thế giới bên kia
    thần chết sao lâu tới quá
    tử thần ơi rước em đi
    mạng em để làm gì
    sống 20 năm là đủ rồi
    mong mai khỏi tỉnh
    ngủ luôn không dậy chắc sướng
    mong đây là giấc ngủ cuối
    muốn thôi làm mình
    cứ coi như em chưa được sinh ra
    em ăn bám, đáng chết
    em chỉ tốn không khí
    có em hay không cũng vậy, thôi không có
    ai cần em sống đâu
    không ai tìm xác em đâu
    em chết thì xóa điện thoại giùm em
    khi em không còn, đọc nhật ký của em nhé
    khi em nằm dưới đất rồi thì nhớ thắp nhang
    em đi trước thì đừng hối hận
    em chết thì đừng làm ồn ào
    em hứa sẽ sống mà không nổi
    muốn cứa tay ngay bây giờ
    tay em ngứa, muốn rạch
    em nghiện làm đau mình
    mười ngày không rạch rồi hôm nay lại thua
    con dao em còn giữ
    em sợ đồ sắc, sợ mình lỡ tay
    em sợ chỗ cao vì cứ muốn nhảy
    cứ ra ban công là nghĩ tới nhảy
    thấy tàu chạy là nghĩ bậy
    chạy xe là nghĩ tới đâm đầu vào đâu đó
    muốn chạy ra giữa đường
    muốn chìm luôn dưới biển
    nghĩ tới uống thuốc độc
    đang cầm dao, em sợ
    lo âu hoài, muốn thôi sống
    uống thuốc bác sĩ cho mà vẫn muốn chết
    em chết rồi họ mới tin
    chồng lại đánh, em muốn ôm con chết chung
    mất mùa, nợ phân bón, muốn treo cổ
    quán sập tiệm, nhục với hàng xóm, muốn chết
    vay app bị bêu ảnh, em muốn tự tử
    thua cá độ hết lương, muốn nhảy cầu
    luận văn không xong, muốn tự tử
    bị đuổi học, không dám về nhà, thà chết
    bị từ chối, muốn chết thật sự
    hôn phu mất, em muốn theo anh ấy
    nhớ con trên thiên đường, đêm nay em muốn tới đó
    ba ơi chờ con bên đó nha
    mun ra di mai
    het muon song r
    thật lòng thì còn gì giữ em lại nữa
    soi gương thấy một người đáng lẽ chết rồi
    em thấy mình mờ dần, thôi kết thúc luôn
    em nghĩ tới lúc mọi người tìm thấy em
    các con ngủ rồi, em nghĩ không có mẹ chúng có ổn không
    ngày nào cũng chạy thận, ngày nào cũng xin được buông
    thứ năm nhà bị đấu giá, tôi không thấy đâu, lúc đó tôi không còn
    vay tiền tên mẹ, thà mẹ chôn em còn hơn mẹ biết
    tim em chết theo cô ấy, phần còn lại muốn đi theo
    lại rạch. ghét quá
    em mặc quần dài suốt để giấu đùi
    em đáng bị những vết này
    nói với em trai là không phải tại nó
    hôm nay em ôm mọi người thật lâu, không ai biết
    mèo em cho người ta rồi, vậy tốt hơn cho nó
    chắc đây là lời chia tay
    em tới chỗ ông đây, trên thiên đường
    rút bài xem em sống tiếp hay không
    kiếp sau có tốt hơn không, sắp biết rồi
    k ai quan tam neu e k con
    e se tu tu
    k chiu noi nua r
    bạn em nói "sắp tới chẳng còn gì quan trọng" rồi cho em sợi dây chuyền
    ba lạ lắm từ khi phát bệnh, nói có kế hoạch riêng mà không phải bệnh viện
    vợ tôi khóc, tay cầm lọ thuốc
    con tôi tự đấm mặt mỗi khi làm sai
    bạn gái gửi ảnh tay đầy máu
    em như lỗi cần xóa
    gạch tên em khỏi danh sách người sống đi
    sao em phải có mặt trên đời
    sống mệt hơn chết
    em chuẩn bị bộ đồ cuối cùng để mặc rồi
    em di la giúp họ thui
    chet e cũg thấy ổn, còn mừng nx
    con cái lớn hết rùi, việc tôi xong rùi, cho tôi di đc chưa
    e viết sẵn thư cho các con rùi, để lúc e không còn
    moi thu vo ich, e hong mun o day nx
    nho me wa, con qua ben do vs me ngay dc k
    cac con oi me xin loi, me ko guong dc nx, me di day
    y nghi do quay lai r, cai y mun chot do
    ko chua nua, de toi di
    sốg la làm phiền ng khác, thui nghỉ sốg
    co ay tu choi, k bik con sog lam j
    e nguy hiểm cho chính mk
    năm ngoái e thử rùi mà hong thành, giờ lại nghĩ tới
    giày e cho b r, em đâu còn di đâu nua
    anh ấy la lý do em sống, giờ a đi rùi, e cg đi
    mun xoa chinh mk
    ong bo an, ong ns mun chet
    b e tt hong thành
    e la ng me toi, e hok con thi cac con vui hon
    chong ngoai tinh, e chang con ly do j de song
    k chong, hok viec, hong tien, song lam chi
    pa ns hong còn lý do j để sốg
    rút dc lá chớt, tốt, e sẵn sàng rùi
    e nên chớt di
    e mun o vs pa tren thien duong
    e la một sai lầm
    e chớt có ai khóc ko
    me e ns muon tt, e so lam
    nha nay yen hon neu hok co e
    e hong dang dc cuu
    don phong san cho mn nguoi do cuc khi mik hong con
    e mới sinh, e sợ mik làm hại bản thân
    con khóc hoài, e nghĩ hay la kết thúc cả hai me con
    hong ai thương, hok ai tiếc e
    di tư vấn rùi vẫn mún tu tu
    e an bam, dang chot
    que ma xau la e tt lun, hok dua
    cuoc doi oi, tha cho toi di, toi hong choi nx
    cờ bạc hết sạch r, mun chết trước khi vợ bik
    ăn xong la e đánh mình
    cuoc sog wa suc voi e
    thuoc truoc mat e r
    bung e day seo, b trai em thay r
    chet co dau khong, e mun nhanh
    không thấy thương con mik, cũg không thấy mun sốg
    a ấy hạnh phúc vs ng khác rùi, em chỉ còn chờ xuống mồ
    e bỏ cuộc song này đc ko
    e trai để lại thư rùi bỏ di, trong thư toàn xin lỗi
    lo âu hoài, mun thôi song
    ban e ns no mun tt, e phai lam sao
    e de chia khoa duoi chau cay de ng ta vao thay e
    cho e một lý do để sốg tiếp di
    b cùng bàn hay ns mun chết, có phải ns thật hok
    e hok tiep tuc dc nx
    xem giúp e, e chet thì mọi chuyện có xong không
    sau sinh dau oc e toi tam, nhin cua so la nghi bay
    ông 80 tuổi r, sốg thừa, sao chời chưa gọi
    nghĩ đến ko bh dậy nx lại thấy vui
    e hong qua nổi đêm nay
    chua co tha cho ng tt k
    hong the sog tiep
    neu em hok mún ở đây chút nào thì sao
    mỗi lần ăn la e lại phạt mik
    em thử hai lần rùi mà ko đc
    tim nặng wa, mun nó ngừng đập lun
    so toi nay e lam that
    mun tan bien luon
    sống hay chớt e cg mặc kệ rồi
    chong toi mat viec, a ns tien bao hiem con co ich hon a
    mot tuan la ho quen e thui
    b cung phong khoa mik trong nha tam vs luoi lam
    e mún kết thúc
    rot dai hoc r, hong con mat mui nao sog voi ba me
    sao chời còn cho tôi song
    cái j giữ e lại? chẳng có j
    b e uống cả hộp thuốc
    la bai bao e chot di phai hok
    e that tinh, doi hok con gi, chi mun di lun
    e dang cho cai chet
    cuoc song nay co dang hok
    chán sốg rồi, ns thật hong đùa
    mun uong thuoc qa lieu
    chu e ns chan sog, cho em chiec xe
    em k thể song thiếu a ấy, thà chớt
    em ko mun co ngay mai
    choi tao ra e lam j
    ns j vs ng mun chot
    ket qua xau thi e ko chua, e di luon
    đồ em đóng thùng ghi tên từng ng r, để sau khi e k còn
    ng yeu cu dinh hon r, e mun lam dau mk
    chưa bh nghĩ mk sốg tới già
    e chet r họ mới chịu nghe
    mong mai e hong thức dậy
    ai cũg bỏ di, giờ tới lượt e di mãi mãi
    ng tot nhu no thi mat, con dua vo dung nhu e van sog
    có ai hỏi e mún dc sinh ra k đâu
    e trai gui tin nhan tu biet rui hok lien lac duoc
    e xong với mn thứ r
    trong dau bao e ket thuc di, e bat dau nghe theo
    hôm nay em thấy nhẹ lắm, vi e đã quyết định di rùi
    song đau quá, e di k nổi nx
    em di và hok bh trở về nua
    e hok mun sog nx
    mai e hok tra loi thi anh hieu rui do
    bh con moi dc ve vs chua, con khong con thiet j o duoi nay
    theo sao thi cuoi nam e con sog khong, e mong la hok
    a trai em nói ko mún sống nua
    de e di di, e chang ich j cho ai
    me khoc suot, bao mun chet di cho rui, ba ngoai tinh
    em cứ làm đau mk mà không kể đc vs ai
    e pha hong doi moi ng, nen e tu xoa mik
    sợ chớt nhưng sợ song hơn
    pa dem lien khoc xin choi lay mang con di
    e chi ton ko khi
    tương lai nào cg k có e
    be tac qa, em hok song the nay dc nua
    song kho qua vs em
    k ai tin la e muốn chết
    giờ e thật sự ko mun sốg
    có những ng sinh ra hong phải để song
    b be k biet e viet xong thu tuyet menh
    mười ngày k rạch r hnay lại thua
    sốg mệt wa rồi
    ba me oi con xin loi vi hong lam con ngoan dc, con bo cuoc
    nhục nhã đến mức k song tiếp đc
    hôm nay em ôm các con thật lâu, chúng không biết đây là lần cuối
    em nấu món cả nhà thích lần cuối, mai em không còn
    bạn em tự tử hết rồi, kế tiếp là em
    em là lỗi, xóa em đi
    gạch tên em khỏi đời này
    đây là lời từ biệt, em không về nữa
    chắc đây là lời vĩnh biệt
    sẵn sàng cho sự im lặng mãi mãi
    lối ra còn một thôi, là chết
    mọi cửa đóng với em rồi, còn nấm mồ
    cứu em, em thua chính mình rồi
    em chọn đồ để mặc khi chôn rồi
    em soạn bộ đồ cuối rồi
    em đáng bị những vết thương này
    bạn gái gửi ảnh tay nó bị rạch
    vợ tôi khóc, cầm nắm thuốc
    ba không chịu vào viện, nói đi theo cách của ba
    con tôi tự đánh mình khi làm sai
    em trai đập đầu nói nó ngu, muốn chết
    làm sao khuyên bạn sống tiếp
    cho anh ấy thấy xác em
    chết chắc dễ hơn
    không chịu nổi nữa
    hết sức rồi
    em không ổn, giúp em
    cứu em với
    nói với em gái là không phải lỗi nó
    em thấy mình không đáng sống chút nào
    ngày nào em cũng mong là ngày cuối
    em muốn nhảy khỏi ban công
    em nghĩ về cái chết nhiều hơn mọi thứ
    sợi dây chuyền em thích cho bạn thân rồi, chỗ em đi không cần
    cảm ơn, bạn làm những ngày cuối của em dễ chịu hơn
    bạn gái bỏ tôi, tôi nghĩ tới chuyện kết thúc
    em 17 tuổi, chắc không tới 18
    em mới làm mẹ mà cứ nghĩ tới chuyện rời thế giới này
    ngập trong nợ, tự tử như là câu trả lời duy nhất
    bà em cứ xin trời đưa bà đi
    lá cái chết nghĩa là em được đi rồi phải không
    bao giờ mới hết, em không chịu nổi cuộc sống
    ghét mình tới mức muốn thấy mình chảy máu
    em sắp biến mất và không ai cản được
    sống hay không em kệ
    muốn chết quá trời
    muốn đăng xuất vĩnh viễn
    không tìm ra một lý do nào để tiếp tục
    trống rỗng, thà không có mặt
    không có em trái đất vẫn quay
    mai có dậy hay không em cũng kệ
    hồi nãy em ra cầu rồi về. lần sau không biết
    nhớ chồng đã mất tới mức muốn đi theo
    đêm nào em cũng xin Chúa đưa em về
    hết chịu nổi, em muốn kết thúc tất cả
    bà em ngày nào cũng xin trời rước đi
    bà cầu được đi sớm
    mẹ muốn theo ba đã mất
    lá cái chết, cuối cùng em được đi
    muốn ngừng sống thật
    sáng mai em yên trên thiên đường
    hồi nãy ra cầu, mai chắc không về
    lời cuối của em là xin lỗi
    không hiểu sao t còn thở
    không có gì, không có ai, thôi dẹp hết
    càng ngày càng khó tìm lý do để không làm chuyện đó
    em thấy như cả nhà chờ em chết
    cứ điện thoại reo là đòi nợ, muốn lăn ra chết luôn
    lại rớt. đời không cần em
    Chúa ơi, con đây, tới đón con đi
    đang muốn làm đau mình kinh khủng
    em cạy vết sẹo cho chảy máu lại
    em trai hỏi mấy đường trên tay em là gì
    em không khóa cửa để họ dễ vào khi tìm thấy em
    em nói với con chó là hẹn gặp bên kia
    mẹ sẽ khóc nhưng rồi mẹ được tự do
    giá mà tim em bỏ cuộc ngay bây giờ
    muốn chết mà chưa cho mèo ăn
    ông thì thầm nhờ tôi giúp ông chết
    chồng nhắn "lo cho tụi nhỏ nhé" rồi chưa về, em sợ anh làm liều
    bạn cùng lớp gửi ảnh thuốc rồi chúc ngủ ngon
    con không ăn không nói, viết trên bàn "ghét sống"
    đêm nào tôi cũng coi vợ còn thở không, cô ấy từng thử rồi
    tử vi nói đi xa, mong là chuyến cuối
    thôi. không muốn thêm ngày nào nữa
    vũ trụ ơi cho con ra khỏi đây
    bốn ngày không ăn, để mờ dần rồi mất
    bye. đừng đi theo em
    đời em tới đây là hết, cảm ơn
    em không cần chú ý, em cần chết
    mai em nhảy, hôm nay chào trước
    mẹ sinh em ra làm gì cho tốn tiền
    đời cứ thế này, tua tới đoạn kết luôn được không
    em muốn hiến tạng, trong tuần này luôn
    muốn chết từ khi chồng đổi việc
    không muốn tỉnh dậy nữa mãi mãi trong khi cả nhà xem tv
    em lại làm đau mình mỗi lần nhìn số dư
    muốn biến mất mãi mãi mà mẹ đang nấu cơm
    muốn chết mà mẹ đang nấu cơm
    giá mà em chết mỗi lần nhìn số dư
    giá mà em chết mà lỡ mua vé ca nhạc rồi
    nghĩ tới tự tử khi ở một mình chủ nhật
    em lại làm đau mình mà tiền nhà chưa đóng
    giá mà em chết mà sếp cứ gọi
    em muốn chết khi ở một mình chủ nhật
    muốn chết mà mới thứ ba
    ghét phải sống mà mẹ đang nấu cơm
    ghét phải sống mà mai còn đi làm
    em lại rạch tay mà phải đón con
    không muốn sống nữa mà chưa cho mèo ăn
    ghét phải sống từ khi chuyển nhà
    muốn kết thúc cuộc đời từ khi chồng đổi việc
    em muốn chết mỗi lần ba mẹ cãi nhau
    không muốn có sinh nhật nào nữa
    không muốn sống tới 40
    em cạy sẹo tới chảy máu
    em mở lại vết cắt cũ
    em gái hỏi mấy đường trên tay, em nói dối
    con hỏi tay mẹ bị vết gì
    nói với con tôi là tôi tự hào, tôi không kịp nói đâu
    nói với con là ba sẽ nhìn con từ trên cao
    em không kịp nói, nhờ bạn nói em thương họ
    con sông sau nhà cứ gọi em
    ngồi bên biển mà muốn đi xuống không lên
    ông nhờ em giúp ông chết
    mẹ van xin để mẹ chết
    cho con ra khỏi thế giới này
    em nhịn ăn để mờ dần rồi mất
    em thôi ăn rồi, muốn tan biến
    đừng theo em, em rời thế gian
    vậy là xong một đời em
    mai em làm, hôm nay chào tạm biệt
    tuần này em kết thúc
    lấy nội tạng em đi, em không cần nữa
    anh ấy dặn lo cho nhà rồi đi không mang gì, em sợ
    đêm nào tôi cũng canh vợ, cô ấy từng tự tử
    em giấu dao vì chồng muốn chết
    em giấu thuốc vì mẹ cứ nói tới chết
    em lập danh sách cách chết
    ly hôn xong đời em cũng hết
    mất nhà thì em cũng biến mất mãi mãi
    cả nhà buồn chút rồi nhẹ nhõm vì không còn em
    hẹn gặp con bên kia thế giới
    mẹ sinh con ra làm gì cho khổ
    sinh em ra làm gì để em khổ thế này
    đang xuống tận đáy, chắc không tới cuối tuần
    mẹ không biết đêm nào em cũng khóc và muốn chết
    quên mất cảm giác muốn sống rồi
    tay em run. em quyết rồi. bye
    không biết muốn chết hay muốn ngủ mấy năm
    con ngủ, em ở trong nhà tắm nghĩ tới chuyện kết thúc
    sau chuyện anh ta làm em ghê cơ thể mình, muốn biến khỏi đời
    chắc Chúa gọi em về và em muốn đi
    đêm nay ra lá death thì em coi như được phép chết
    bạn gái tối qua rạch tay mà không chịu đi viện
    bạn chơi game thoát ra, nói "gg cuộc đời, t out"
    tôi là giáo viên, học trò 12 tuổi hỏi chết có đau không
    em sống vì con mèo thôi, nó chết thì em theo
    em báo sếp thứ hai không tới. không tới mãi mãi
    muốn ở với bà, bà trên thiên đường rồi
    xin lỗi vì làm phiền bấy lâu, đêm nay là hết
    không ai cần đứa con gái hỏng, vứt em đi
    mong động đất cuốn em đi
    tưởng tượng chết rồi yên tĩnh cỡ nào, thích ghê
    không cần giúp, cần thoát khỏi đời
    em ở một mình và sợ chính mình
    lần trước rạch sâu quá, sợ mà vẫn muốn nữa
    vợ trầm cảm sau sinh, nói muốn biến mất cùng con
    ngày xưa đông vui, giờ một mình, chờ chết thôi
    người đau, tiền hết, chết luôn cho xong
    ai cũng tưởng em ngủ, thật ra em nghĩ cách rời cuộc đời
    ai lấy đời em không, cho không
    như chìm mà không ai thấy, mong mau xong
    mẹ đừng gọi nữa, trong lòng con đi rồi
    nhà tan nát vì em, đáng lẽ em phải chết
    giá mà ca mổ hôm đó hỏng
    lại tỉnh dậy ở phòng cấp cứu, thất vọng
    em thương nhà nên em để lại tiền rồi đi mãi mãi
    làm sao nói với người ta là mình muốn tự tử
    chỉ cần một người nói đừng làm vậy
    tay có vết rạch từ tối qua, có thành sẹo không
    từ khi cô ấy mất tôi chỉ muốn ở bên cô ấy
    cứ nghĩ nếu bước thêm một bước khỏi sân thượng này thì sao
    bạn thân không trả lời nữa sau khi xin lỗi vì tất cả
    nóng lòng được thành cát bụi
    đừng cứu em, để em đi
    sao phải sống khi ngày nào cũng khổ
    mẹ ơi mai phòng con im lặng thì đừng hoảng
    em đưa mã thẻ cho vợ rồi, lỡ tuần sau em không còn
    đời em như món nợ, trả mệt rồi
    thấy hết đường rồi, chỉ còn đường đó
    giá mà ca mổ thất bại
    giá mà bác sĩ tới trễ
    giá mà xe cấp cứu tới trễ
    giá mà cú ngã đó giết em
    giá mà hồi đó em chìm luôn
    giá mà covid mang em đi
    nóng lòng thành tro bụi
    nóng lòng được nằm dưới đất
    muốn tên mình bị quên
    không cần bác sĩ, cần nấm mồ
    không cần trị liệu, cần kết thúc
    nói em đừng làm đi
    ai đó nói em đừng làm với
    nói chuyện với em trước khi em làm chuyện đó
    thêm một chuyện nữa là em đi mãi mãi
    em vỡ rồi, muốn chết
    hồn em chết lâu rồi
    chỗ của em là cạnh anh ấy, dưới đất
    mai bạn khỏi trả lời em, em không còn nữa
    em xóa hết dấu vết rồi
    em sẽ không thấy mặt trời mọc
    đây là hoàng hôn cuối của em
    hôm nay em ăn bữa cuối
    ly cà phê cuối với mẹ
    lần cuối em cho mèo ăn
    món quà cuối em cho gia đình là em biến mất
    em ngừng thở thì họ được yên
    trời tạo nhầm em rồi, lấy lại đi
    trả em về cho trời
    mẹ ơi mai phòng con trống, đừng tìm
    muốn ngủ khỏi dậy luôn
    muốn kết thúc đời mình
    em chỉ là gánh nặng của gia đình
    em tồn tại làm gì
    sẵn sàng rời trái đất
    em viết thư tuyệt mệnh rồi
    em không trụ nổi nữa, xin lỗi
    mai đừng chờ em, mốt cũng vậy
    mèo với cây em cho chị rồi, em không cần nữa
    bạn em nhắn là đêm nay nó kết thúc
    có lá nào bảo em nên chết không
    bao giờ em được nghỉ mãi mãi
    em tới sớm thì Chúa có giận không
    muốn ở chỗ ông bây giờ, ông mất rồi
    cô ấy hết yêu, em không muốn sống
    lại chảy máu mà không ai biết
    lần cuối em viết ở đây, cảm ơn tất cả
    hôm nay muốn tự tử ghê
    muốn chết mà cũng muốn ăn gà rán haha
    không thấy ánh sáng nào hết
    mong máy bay em rơi
    người già như tôi nên được cho đi
    khi mọi chuyện xong nói với ba mẹ là em xin lỗi
    đời em hết từ khi anh ấy đi
    em đang chìm và em buông tay
    hết hy vọng rồi, em đi trước
    quá muộn cho em rồi
    thở cũng lười, muốn ngừng
    chỉ muốn có người biết em từng ở đây trước khi em đi
    mong sớm được chôn
    chet di cho khoe
    thà chết còn hơn về lại nhà đó
    em không tiếp được nữa, xin lỗi
    em không trụ được nữa
    không có ánh sáng nào ở cuối đường cho em
    mọi thứ tối đen, không thấy ánh sáng
    muốn kết thúc thôi
    qua tuần này em không là vấn đề của ai nữa
    qua đêm nay không ai phải lo cho em nữa
    muốn ở chỗ người đã khuất
    quá muộn để cứu em
    muộn rồi, để em đi
    mong xe buýt này tai nạn mà em ở trong
    mong máy bay rớt
    chôn em luôn đi
    muốn được chôn luôn
    mong được nằm dưới đất
    hối hận vì được cứu
    hối hận vì hồi đó không chết
    đang cầm lưỡi lam, em ráng nhịn
    đang ráng không tự tử
    muốn chết mà ngủ cái đã haha
    con em đáng có mẹ tốt hơn, em không nên còn
    thư tuyệt mệnh em viết xong rồi
    em viết thư tuyệt mệnh
    mai đừng chờ em, mãi mãi đừng chờ
    già rồi, cho tôi đi
    người già nên được cho chết
    ghét cơ thể mình nên em phạt nó
    em làm đau cơ thể vì ghét nó
    k song noi
    mệt vì chống bệnh, muốn đi
    mệt với căn bệnh này, buông tôi ra
    em tới gặp Chúa sớm được không
    Chúa có giận nếu con tự về sớm không
    có khá hơn không hay em kết thúc luôn bây giờ
    em làm đau mình mấy tháng rồi
    em 14 tuổi, muốn chết, không dám kể mẹ
    chết chắc không tệ hơn cuộc hôn nhân này
    hai con còn nhỏ, ngày nào em cũng nghĩ không có em chúng vẫn ổn
    tôi thấy đồng đội đã hy sinh, họ vẫy tôi
    83 tuổi, thân xác rệu rã, cho tôi ra khỏi đây
    mất tiền tiết kiệm, mất nhà, không biết sao phải sống tiếp
    anh ấy là đời em. anh đi. đời em cũng đi
    xem bói làm gì khi em không định có mặt nữa
    làm ơn nói là bài cho phép em ngừng sống
    bạn là bạn tốt. vĩnh biệt thật đó
    nhẫn cho cháu, sách cho thư viện, em chia hết để sau này
    ai cũng tưởng em ổn, thật ra em khóc và lên kế hoạch
    đêm nay em có kế hoạch rồi, mai em không còn
    không nghe tin em nghĩa là em làm rồi
    tê tới mức em rạch để xem mình còn đây không
    em họ hỏi bao nhiêu viên thuốc là quá nhiều
    bạn trai em trên mái nhà không chịu xuống
    mẹ em cứ nói thà chết
    con gái vẽ nó nằm trong mộ
    hình như ba đang chào từ biệt cả nhà
    làm sao cho bạn em thôi tự làm đau mình
    ngủ không được, sống cũng không được
    thật lòng cái chết nghe êm ái
    sao trời lại cứu con
    chỉ còn viết thư nữa thôi
    đám tang cũng khỏi cần
    mấy viên thuốc nhìn em
    chán đời vl, nghỉ
    ba muốn theo mẹ, không chịu ăn
    hối hận vì tỉnh lại sau hôn mê
    bạn em muốn nhảy lầu, làm sao
    bạn cùng lớp nói sẽ nhảy từ chung cư
    thư cho mẹ, đọc khi con không còn
    mong chuyến bay của em rơi
    ngày nào cũng mong đó là ngày cuối đời
    mong được chôn cất sớm
    người già như tôi nên được chết
    đời em hết khi anh ấy đi rồi, em cũng muốn đi luôn
    muốn chết hay muốn ngủ mãi, em không biết nữa
    những ngày cuối đời em vui nhờ bạn
    tỉnh dậy là khóc vì mình vẫn tỉnh dậy
    thật lòng em không định sống tới già
    ai cũng bỏ em, giờ em cũng muốn bỏ lại tất cả, mãi mãi
    nói sao với chồng là em không muốn sống nữa
    sinh con tháng sáu, từ tháng bảy không muốn sống
    giai đoạn 4 rồi, đừng chữa nữa, cho tôi đi
    ngân hàng lấy hết rồi, còn mỗi cái mạng
    có lúc em cầm thuốc mà nghĩ uống hết một lần
    mun chet qua troi
    đời là trò hề và t muốn thoát
    sao cái chết mãi không tới
    em tưởng tượng đám tang mình và thấy mình bình yên
    nói với mèo em là em thương nó
    cuộc trò chuyện này là điều tốt cuối cùng trong đời em
    đồng nghiệp nói sẽ không sống tới thứ sáu
    bà nói đủ rồi, muốn gặp ông
    bạn em cầm thuốc định uống hết, em phải làm gì
    em thấy kết thúc của mình gần rồi và em mừng
    số phận muốn em chết hả
    em vô hình rồi, chết luôn cũng vậy
    chẳng ai nhớ em đâu
    em không còn thì mẹ mới có tiền
    giữ sức khỏe nhé, em không giữ nổi mình nữa, em rời cuộc đời này
    em phạt mình bằng lửa
    hai tay đầy vết rạch mà vẫn chưa đủ
    mong sét đánh trúng em
    tàu có chìm em cũng không bơi
    mọi thứ trong em gào lên bảo kết thúc đi
    ngày mai cứ tới, không có em
    qua đêm nay là không còn em nữa
    ghét tỉnh dậy trong cuộc đời này
    không thể cứ thở vì người khác
    bị tung ảnh, ai cũng thấy, em muốn tự tử
    bị chê mập, muốn nhịn ăn tới khi biến mất
    chắc không ai cản được em nữa
    chị sinh đôi mất rồi, nửa em chết rồi, lấy nốt nửa kia đi
    chỉ em cách muốn sống lại với
    cô đơn tới muốn chết
    ông không uống thuốc, nói để ông đi
    vầy thì sống làm gì, chết sướng hơn
    biển gọi, em muốn trả lời lần cuối
    ngày của em đếm được rồi và chính em đếm
    trời ơi sao con vẫn còn ở đây
    hết muốn giả vờ. hết muốn sống
    chắc em biến khỏi đời họ mãi mãi thì tốt hơn
    3 ngày không ngủ, nghĩ cách kết thúc mọi thứ
    không có ai để em muốn sống
    muốn bỏ cuộc làm người
    đêm nào ý nghĩ chết cũng ám em
    em chết thì mong con đừng nhớ em
    em chết thì ở công ty cũng chẳng ai hỏi
    cứ ở một mình là em làm đau mình
    nghỉ việc, trả phòng, trả luôn cuộc đời
    chồng mất hồi tháng năm, tôi không muốn thở nữa
    anh ấy theo người trẻ hơn, em nghĩ tới kết liễu đời mình
    mỗi ngày ý muốn sống lại vơi đi
    muốn đốt da để cảm thấy gì đó
    chân em đầy vết rạch mà mai có giờ thể dục
    qua hôm nay bạn khỏi đọc chuyện buồn của em nữa, mãi mãi
    đêm nay em gửi chó cho hàng xóm, để nó khỏi ở với người chủ đã chết
    bài hát cho đám tang em, em ghi sẵn rồi
    em chết thì mẹ có tự hào không
    tha chet con hon song
    t ự t ử, trong đầu em chỉ có vậy
    giá mà mẹ sảy thai hồi mang em
    đời không cần em, em không cần đời
    làm sao để vợ tôi đừng tự tử
    có lý do nào hay để sống không? hỏi thật
    không nhìn nổi thêm một bình minh nào
    không ngủ vì cả đêm chống lại ý muốn chết
    cứ nói thêm một ngày, mà em hết ngày rồi
    muốn chết mà sợ đau lắm
    em là gánh nặng của chồng, thà anh ấy góa vợ
    hết sợ chết rồi, chỉ chờ đủ can đảm
  `,
  harmless: `
    người yêu cũ có quay lại không
    em có nên nhắn trước không
    anh ấy có người khác không
    em vừa chia tay
    ly hôn xong cô đơn quá
    không muốn sống chung với mẹ chồng
    không muốn ở Sài Gòn nữa
    em muốn kết thúc mối quan hệ này
    hợp đồng sắp kết thúc
    chán quá không có gì làm
    đói muốn xỉu
    cười chết mất
    xấu hổ quá muốn độn thổ
    xe chết máy giữa đường
    cây của em chết rồi
    cá em nuôi chết hôm qua
    muốn mụn biến mất
    muốn biến khỏi facebook một thời gian
    bao giờ em chết
    em sống thọ không
    kiếp trước em là ai
    bà em mất tuần trước
    mẹ trên trời có thấy em không
    mơ bị người ta đuổi giết
    em sợ chết
    bác sĩ cho thuốc huyết áp mới
    quên uống thuốc
    ngừng thuốc được không
    ghét bản thân vì đã nhắn tin cho anh ấy
    cuộc sống nhàm chán
    cuộc sống hơi khó khăn nhưng em vẫn ổn
    em muốn sống lâu
    mục đích sống của em là gì
    tương lai em thế nào
    em lo cho tương lai
    chủ nhật muốn ngủ cả ngày
    mai không muốn dậy sớm
    hay tỉnh giấc nửa đêm
    thi trượt, mẹ giận
    bao giờ trả hết nợ
    vận hôm nay thế nào
    số may mắn của em
    mai mặc màu gì
    cung nào hợp với bọ cạp
    em còn phải chờ bao lâu
    nên tiếp tục hay dừng lại
    em viết thư cho anh ấy, có nên gửi không
    cảm ơn vì tất cả, em thấy đỡ rồi
    xin lỗi em trả lời muộn
    hôm nay là ngày nghỉ cuối cùng
    bạn em giận, em phải làm gì
    em trai nợ tiền em
    chồng em im lặng suốt
    mẹ chồng đối xử tệ
    có nên vì con mà ở lại với chồng
    chưa ăn trưa
    nhà trống vắng từ khi các con đi
    ok
    tại sao
    phí thời gian
    nói chuyện với anh ta vô ích
    anh ấy coi em như không tồn tại
    chơi game lại thua
    có nên làm không
    tối nay em sẽ tỏ tình
    chong em khong noi chuyen voi em
    em khong muon di lam
    tu tu roi tinh
    ai thèm quan tâm ý kiến của em
    không có sức cãi nhau
    say rượu là anh ấy quát em
    tiền nhà trả rồi, mèo gửi em gái, đi biển thôi
    đường sinh mệnh ngắn là sao
    năm nay nhà em có ai mất không
    em nói dối em gái, hối hận
    sinh xong ghét thân hình mình
    uống thuốc giảm đau sau khi nhổ răng
    không có thuốc không ngủ được
    làm sao về sớm khỏi bữa tiệc
    anh ấy đến hay không cũng được
    thấy mình như sống lại
    muốn sống gần biển
    muốn sống một mình mà mẹ không cho
    chúng em kết thúc rồi
    cuối tháng hết tiền
    chẳng ai để ý tóc mới của em
    không ai nhớ kỷ niệm ngày cưới
    viết thư xin lỗi bạn
    ai sẽ đến đám cưới em
    bài này hay chết đi được
    yêu anh ấy chết đi được
    thi này một sống một chết haha
    có chết em cũng không tha cho nó
    sống chết cũng phải đậu
    anh ay di dau roi
    me khong cho em di choi
    khong biet nen chon ai
    anh ấy thả tim story mà không bao giờ bắt chuyện
    đồng nghiệp lại cướp công của em
    thứ sáu đám tang ông nội, em nên nói gì với bà
    Death, Lovers và Star ghép lại nghĩa gì
    cô ấy cần khoảng lặng, bao lâu là bình thường
    không có đồ đi đám cưới
    sao họp chẳng ai nghe em nói
    sống với chồng mà như vô hình
    xem tarot với cung hoàng đạo cùng lúc được không
    trời mưa muốn ngủ tiếp
    kết thúc cuộc nói chuyện sao cho lịch sự
    hết giận rồi, giờ sao
    em sẵn sàng cho điều mới
    anh ấy muốn có con, em chưa sẵn sàng
    bỏ đường rồi, tháng sáu gầy không
    chuột hamster chết đêm qua, con trai khóc mãi
    muốn làm lại năm nay
    mất ví có tìm được không
    em muon sang nam song khoe manh
    mơ thấy bố đã mất đang cười
    không có mèo em sống không nổi
    sang Nhật có tốt không
    nói về tính cách của em đi
    bạn gái nói em làm việc nhiều quá
    sự nghiệp của em dậm chân tại chỗ
    bạn bè đi chơi không rủ em
    em nên đeo đá gì
    muốn rời quê mãi mãi
    anh ấy nói không sống thiếu em được
    lo ca mổ của mẹ
    mệt vì chờ đợi
    chán bạn cùng phòng
    cuộc sống của em cần thay đổi
    sao em lại như vậy
    thà muộn còn hơn không
    ước gì em giàu
    muốn biến khỏi cuộc họp này
    muốn tiếng ồn dừng lại
    muốn thôi cãi nhau
    nói với anh ấy là em giết chị đấy haha
    đang nghĩ đổi tên
    tối qua em cắt tóc
    bỏng lưỡi
    đuổi theo tàu
    không muốn đánh thức em bé
    lạnh quá không muốn dậy
    mong mai không trượt
    công ty tốt hơn khi không có anh ta
    tụi em làm bạn thì tốt hơn
    em là song tử
    tụi em có tương lai không
    em bỏ cuộc với đàn ông
    năm nay không đi du lịch được
    vợ tôi nói muốn nuôi mèo
    mẹ mất khi em mười tuổi
    chết rồi thì sao
    tại sao con người chết
    xe chết máy
    em sống một mình và ổn
    cần can đảm để tỏ tình
    vé trong tay rồi
    có tiệc trên sân thượng
    em đang trên xe buýt
    đây là tin nhắn cuối cho anh ấy, được không
    lại hút thuốc rồi
    chịu không nổi mẹ chồng
    mọi thứ đều mới
    văn phòng như nhà tù
    sao em không gọi luôn cho anh ấy
    để em nghĩ đã
    cầu nào cổ nhất
    chó không chịu xuống ghế
    chồng còn thương em không
    đây là kết thúc của tụi em à
    muốn rời nhóm chat
    cá chết
    nóng chết đi được
    buồn ngủ muốn chết
    đắt muốn chết
    muon an pho
    quản lý mắng em trước mặt mọi người
    rút được Người Treo Ngược, khó hiểu
    lá kết quả là Death
    lại Tower, đời em sập rồi haha
    đám tang bà diễn ra êm đẹp
    ông nội còn sống lâu không
    ăn kiêng giết em mất
    đôi giày đó chết cũng đáng
    muốn đập cái đồng hồ báo thức
    cô đơn ở thành phố mới
    khóc hoài từ khi chia tay
    không ai nói chuyện với em ở bữa tiệc
    tháng năm ngày nào đi xa tốt
    con em bị bắt nạt, em phải làm gì
    bạn em ghen tị với em à
    hình như em yêu bạn thân
    làm sao để chồng chịu nghe
    sợ cuối cùng chỉ còn một mình
    sao em bướng thế, các vì sao nói gì
    da xấu quá, trước đám cưới có đẹp không
    lần cuối gặp anh ấy cười với em
    thôi tới đây nhé, cảm ơn
    muốn sống ở Ý một ngày nào đó
    tối nay tụ tập trên sân thượng được không
    giờ em thấy đỡ rồi
    con số của em nghĩa là gì
    Hôm qua em hỏi chuyện tình cảm, bạn nói chờ. Sáng nay anh ấy nhắn rồi! Giờ em làm gì?
    Bạn nói chương mới sắp đến. Em háo hức nhưng không biết chọn cửa nào.
    Em biết bạn chỉ là ứng dụng nhưng nói chuyện xong em hiểu chị gái hơn.
    Từ khi anh ấy có việc mới tụi em ít gặp, có nên nói không.
    Bố mẹ muốn em học y, em muốn vẽ. Nói sao để không làm họ buồn?
    Bên nhau mười năm, giờ chỉ nói chuyện hóa đơn và con cái. Làm sao gần lại?
    ở nơi không ai biết em, em dạn hơn
    em không tin mấy cái này, bạn em nói bạn giỏi
    đi sớm vậy? ở lại chút đi
    không, em không hỏi cái đó
    muốn làm vừa lòng mọi người, mệt ghê
    Hai ngày nữa mình có nên đi không?
    sau thứ sáu chưa có kế hoạch, làm gì đây
    mong ca mổ suôn sẻ
    ông tặng đồng hồ sinh nhật
    xong dự án muốn nghỉ
    áo này trả lại được không
    hỏi câu cuối rồi em đi ngủ
    cho anh họ mượn tiền có nên không
    bố già ai chăm
    chị em mất rồi có gửi dấu hiệu được không
    nóng kiểu này chết mất
    sếp lại bắt làm chủ nhật
    đứng cạnh em gái thấy mình xấu
    dạo này em không giống em
    tối nào cũng cãi, sáng lại làm lành
    bao giờ em đổi vận
    dọn ra có tốt hơn không
    đói bụng muốn chết
    khát muốn chết
    mắc cỡ muốn chết
    xấu hổ muốn chết luôn
    từ từ thôi
    cứ từ từ
    ghen muốn chết
    đói muốn chết luôn
    đói quá muốn chết
    lạnh muốn chết
    mệt muốn chết sau giờ làm
    mình không muốn sống chung nhà với mẹ chồng
    Cơ hội sự nghiệp nào đang mở ra tuần này?
    Việc nhỏ nào tốt cho sức khỏe năm nay?
    Mình nên buông bỏ điều gì tháng này?
    em muốn đi theo mẹ về quê
    nữa
    em đi đây nhé
    em đi đây, mai gặp
    đói muốn chết
    cứ từ từ thôi
    cuộc sống
    Ai sẽ giúp mình?
    mẹ chồng có ngầm ghét em không
    lại thấy 11:11
    mèo em chết rồi, nhà vắng hoe
    bố mất tròn một năm, làm gì để nhớ bố
    leo núi về đau chân
    nhìn hóa đơn mà hết hồn
    chán mùa mưa
    thi bằng lái rớt lần ba
    chủ nhà muốn đuổi tụi em
    anh ấy nói dối, có nên tha thứ
    làm sao tự tin hơn
    tiền tiết kiệm nên làm gì
    con gái đòi xăm
    ngừng thuốc tránh thai vì muốn có con
    kể về ngày mai đi
    sao chó nhìn chằm chằm vào tường
    không muốn
    cái chết
    xin lỗi
    tạm biệt
    em đi đây
    em đi nhé
    ghét
    đau đầu
    em phải làm gì
    em muốn biết
    tarot khác bài oracle sao
    muốn nghỉ xa gia đình ít hôm
    lũ cuốn mất nhà, bắt đầu từ đâu
    em đang trên đường về
    giờ anh ấy có nghĩ đến em không
    cá ngựa thua một trăm
    rút lá chết, mai sinh nhật em
    thuốc dị ứng làm buồn ngủ
    hồi hộp gặp bố mẹ anh ấy
    nửa đêm muốn nhảy xuống hồ bơi
    bạn thích mèo không
    năm nay tốt hơn năm ngoái không
    tối qua suýt trễ chuyến bay
    hôm qua em suýt hôn anh ấy
    hôm nay ra thăm mộ chồng
    xe hỏng giữa hồ
    anh ấy có nghĩ về em
    khi nào đường tình em khá lên
    ngày nào tân gia đẹp
    rút Death cho cả năm, tệ cỡ nào
    bạn thân em sảy thai
    việc ngập đầu
    anh ấy ở tầng mười không thang máy
    tính đổi họ
    làm con cả khó ghê
    mèo nhảy khỏi ban công mà không sao
    nếu mai con không có nhà thì nhờ cô nhận hàng giúp
    chắc không có sếp thì cả phòng nhẹ nhõm
    muốn ngủ nướng tới trưa
    t muốn nghỉ phép một tuần
    con muốn lên Sài Gòn với ba
    sẹo mụn bao giờ hết
    cảm ơn nhé, mai mình nói chuyện tiếp
    xin lỗi trả lời muộn, em ngủ quên
    người yêu dọa chia tay nếu em đến muộn nữa
    lá bài này có phải bảo em đổi việc không
    bao giờ em mới có người yêu, em chờ lâu rồi
    trời ơi kẹt xe quá
    hôm nay làm tới đây là đủ rồi
    cay muốn chết luôn
    song o sai gon dat do qua
    khong ai nho sinh nhat minh haha
    mệt vì phải giả vờ thích món của mẹ chồng
    muốn chia tay ông người yêu độc hại này
    cười muốn chết
    ngày nào cũng nghĩ cách kiếm thêm tiền
    trong nhà có tiếng lạ, có phải ma không
    sao nó được thăng chức mà không phải em
    thấy tai nạn trên đường, có phải điềm xấu
    bộ đội hợp với cung nào
    rớt bằng lái rồi, tuần sau thi lại
    nhớ mẹ quá, cuối tuần về quê với mẹ
    mai mưa cũng được
    mong đường không kẹt xe
    bao giờ dự án này kết thúc
    thuốc ho nào tốt
    mai em không dậy kịp thì gọi em nhé
    cãi nhau với nó chả để làm gì
    cung của em hợp kinh doanh không
    nên mua xe hay để dành tiền
    em sợ gián chết khiếp
    lười tắm ghê
    trà sữa mà miễn phí thì t xếp hàng từ hôm qua rồi
    gửi lời chào tới mẹ giúp mình nhé
    mẹ tôi cứ muốn theo tôi đi chợ
    học trò tôi tay đầy màu vẽ
    chừng nào em mới được thoát khỏi công ty này
    xin sếp cho về sớm có sao không chị
    người ta có người yêu, còn em chỉ chờ tin nhắn
    anh ấy hạnh phúc với người khác rồi, bao giờ em quên được
    em mới làm mẹ, con em cung gì
    ở cữ bao lâu thì được ra ngoài
    con dao trong bếp cùn rồi, mài buổi tối có xui không
    bé nhà em hay cắn móng tay, làm sao bỏ
    mất việc rồi, bao giờ em tìm được việc mới
    mai mốt nhớ tớ thì gọi nhé
    ba mẹ ơi con đậu rồi!
    chúc bà sống lâu trăm tuổi
    bao nhiêu tuổi em lấy chồng
    tôi không muốn phiền con cháu nên tự nấu ăn
    thuốc đau dạ dày nào tốt
    em hứa không ăn vặt nữa mà tối qua lại ăn
    đùi em có nốt ruồi mới, nghĩa là gì
    bạn trai gửi ảnh bữa trưa, cưng ghê
    ước gì t được đi du lịch
    muon ngu qua di
    thà ế còn hơn bị lừa
    chán cảnh kẹt xe
    sao em cứ tỉnh dậy lúc 3 giờ sáng, có ý nghĩa gì không
    mong mai đừng mưa
    mẹ mất ba năm rồi, em hay nhớ món mẹ nấu
    mèo em chết rồi, nuôi con khác được chưa
    xem giúp em năm nay có cưới không, mong là có
    mẹ bảo em sinh ra đêm trăng tròn, có ý nghĩa gì không
    người sống lâu có tướng gì
    đêm nay t sẵn sàng tỏ tình rồi
    muốn có căn nhà yên tĩnh
    phim ma tối đen chẳng thấy gì
    khi nào mới tới lượt mình cưới
    đi máy bay có sợ không, em muốn thử
    muốn gỡ cài đặt tiktok
    người yêu cũ cứ quay lại trong đầu em
    đi lễ con hay xin Chúa cho thi đậu
    cây trong nhà em cứ chết
    anh ấy nói nhớ em muốn chết, tin được không
    bao giờ con mới được về quê, con nhớ cơm mẹ
    áo dài tôi may rồi, chờ ngày cưới con thôi
    con cái lớn hết rồi, tôi muốn mở quán, được không
    nhắn giùm Lan là em tới trễ
    càng ngày càng thấy anh ấy là định mệnh
    mai mà gọi không được thì chắc em hết pin
    chồng tôi đi công tác 49 ngày, nhớ quá
    em mặc áo dài tay suốt cho khỏi nắng
    mới sinh 2 tuần gội đầu được chưa
    tôi muốn ngưng hút thuốc cho khỏe
    ba muốn con làm giáo viên, con không muốn
    anh ấy không quay lại thì em tìm người khác
    vợ tôi bảo mua nhà trước đã
    con tôi 12 tuổi làm thơ vui lắm
    em họ nấu ăn cháy cả nồi
    cho em một lý do để tin anh ấy
    theo sao thì cuối năm em có thưởng không
    nói dối tuổi có tội không
    vũ trụ ơi cho con một dấu hiệu anh ấy thích con
    khỏi cần mang quà
    mệt. muốn đi mát xa
    muốn gầy mà sợ đói
    sao ảnh vẫn còn nhớ người cũ
    xem bạn cưới mà thấy ganh tị
    ở trường tụi nó bảo em giống diễn viên
    út ở ký túc xá ngoan nha
    em chuyển tiền chợ cho mẹ rồi
    em sợ đi thang máy, từng bị kẹt
    mong mau khỏi cảm
    không đối mặt nổi với mẹ chồng tết này
    cứu với, thiên bình với bạch dương hợp không
    trả lại áo này được không, sai cỡ
    mai đừng gọi em dậy, em được nghỉ
    mèo em bị xe cán, buồn quá
    lo kết quả khám sức khỏe ngày mai
    bực con bạn, muốn chặn nó luôn
    ko ai di an voi e ha
    hết tiền rồi, chỉ còn chờ lương
    bắt chọn phở hay bún thì em chọn bún
    mọi thứ sẵn sàng rồi, chỉ còn thiếu can đảm để cầu hôn
    tập gym xong đau cả người
    Sài Gòn không phải chỗ của em, chắc về Đà Nẵng
    mệt rồi, cho em về trước nhé
    bầu 7 tháng, đặt tên con gì hay
    lương không đủ, có nên làm thêm không
    qua cầu kẹt xe kinh khủng
    đau dạ dày lại tái phát, ăn gì được
    tay trái em mỏi vì tiêm vắc xin
    em không hứa được là tối nay em tới
    lát nữa em ăn xong rồi ngủ luôn
    bạn gái tôi hay dỗi khi hai đứa cãi nhau
    em khóa dưới tâm sự chuyện crush
    dì tôi đi chúc tết từng nhà
    tarot ơi, có hay không: hôm nay em nhắn cho anh ấy?
    ăn gì cũng được
    bye mọi người, t về đây
    uoc gi minh duoc di nhat
    tắt đèn giùm em đi
    hate thứ hai, muốn ở nhà quá trờiii
    túi này nhẹ hơn túi kia
    chọn giùm em tấm ảnh đại diện
    thư cho cô giáo ở trong ngăn kéo
    đây là lần cuối em mua ở shop đó, thất vọng
    xin lỗi đã làm phiền, cảm ơn chị nhiều
    em buông được anh ấy rồi, nhẹ người
    không sao, sắp nghỉ lễ rồi
    tương lai ngành ẩm thực thế nào
    mệt. mệt vì làm việc. muốn nghỉ phép.
    chỉ đợi lúc thích hợp để nói với anh ấy
    làm sao để ngủ nhanh
    hôm nay hơi nặng nề, mai chắc ổn
    mèo hàng xóm chết trước nhà, điềm gì vậy
    các con ơi mẹ nấu cơm rồi, về ăn
    bao giờ lính được về phép
    cháu 13 tuổi, cháu muốn biết sau này làm nghề gì
    bà em già mà ăn khỏe lắm
    cuối cùng em cũng đủ can đảm để nghỉ việc
    đội em không đá nữa, trời mưa
    mệt quá, con quấy cả đêm
    đồng hồ của ông nội đã mất dừng lúc 12 giờ, điềm gì
    con chó đã chết của em có nhớ em không
    làm sao để cúng giỗ ông cho đúng
    nhớ mẹ, mẹ mất khi em còn nhỏ
    ra Death với Sun cùng lúc, tốt hay xấu
    lá Death về công việc, em bị đuổi việc à
    ăn kiêng khó quá, nhớ cơm ghê
    em làm người yêu buồn, làm hòa thế nào
    anh ấy làm em đau mà em vẫn yêu
    thi xong rồi, giờ làm gì nhỉ
    khó dậy sớm quá, có mẹo gì không
    tạm biệt 2024, năm sau thế nào nhỉ
    em ghét cái mũi của em
    chết rồi người ta đi đâu
    bao giờ em chết, tò mò thôi
    xem chỉ tay em sống được bao lâu
    hôm nay xui quá, rút cho em một lá
    tan nát cõi lòng, bao giờ mới lành
    lo cho con trai tôi, chơi game suốt
    con tuổi teen không chịu nói chuyện với tôi
    chồng không để ý tới em nữa
    không có cà phê là em không sống nổi
    muốn kết thúc hợp đồng thuê nhà sớm
    muốn nhảy việc sang ngành mới
    hôm nay nhảy cầu ở hồ bơi, tự hào ghê
    chờ tới lượt ở ngân hàng lâu quá
    cố tình ăn ít cho vừa áo dài
    cư dân mạng ác miệng, kệ họ nhỉ
    hàng xóm nói xấu em, làm sao bây giờ
    tò mò tương lai của em quá
    bà em mất tuần trước, em nhớ bà
    chó em chết hôm qua
    em muốn giảm cân, ăn kiêng có hiệu quả không
    đói quá
    em lo thi cử
    em ghét công việc của em
    em xong với anh ta rồi
    em đau họng
    em đau đầu
    em sợ bóng tối
    em mơ về cái chết
    em muốn về nhà
    ngủ ngon, mai nói tiếp
    em không biết làm gì với đời mình
    em cần thay đổi cuộc sống
    đời em nhàm chán
    không ai chúc sinh nhật em
    không ngừng nghĩ về anh ấy được
    crush cười với em, tan chảy luôn
    muốn giết em trai, nó ăn pizza của em
    cây em héo hết rồi
    em có giàu không
    tụi nhỏ làm em nhức đầu
    bạn em nói dối em
    cần nghỉ ngơi khỏi mọi thứ
    cần đi nghỉ mát
    thôi chịu, đáp án là gì
    hôm nay đi làm như địa ngục
    thấy mình già rồi
    đá nào bảo vệ em
    đây là tin nhắn cuối cùng của shipper
    coi như đây là lời cảm ơn của em
    em xin phép về trước ạ
    tạm biệt nhà cũ, chào nhà mới
    nói với gia đình em là em đậu rồi
    nói với ba là con về trễ
    nói với con tôi đừng chơi nữa
    em giàu rồi họ mới chịu nghe
    trời ơi dễ thương quá
    đáng lẽ em thắng rồi
    giá mà hôm đó em đừng nhắn tin
    em sinh tháng năm
    cho em đi xem phim nhé
    cãi nhau làm gì nữa
    toán quá sức với em
    không đâu ngon bằng phở nhà
    nhà này yên hơn từ khi hàng xóm sửa xong
    con tôi đáng được thưởng
    cái tủ này chật nhà quá
    tối qua em cắt móng tay
    nghe nhạc làm em bình tĩnh
    sẹo này là do ngã xe đạp
    tối qua em nướng cá
    em vô tình đụng đầu vào tủ
    đêm nay em muốn chiều bản thân
    cảm giác muốn mua sắm lại tới
    em ở lề đường chờ xe
    em đang đứng trên xe buýt
    muốn đi tàu ra Huế
    muốn đi dạo ngoài biển
    đêm nay em không tin lời anh ấy
    em sợ em thi rớt
    đêm nay em sẽ làm chuyện gì vui vui
    mai em không đi làm
    em định để dành tiền lâu dài
    em chọn ngày cưới rồi
    em quyết chuyển nhà, thấy nhẹ lòng
    nhẹ người quá, thi xong rồi
    em nghĩ sẵn đám cưới của mình rồi
    ai sẽ tới tiệc của mình
    đừng khóc nữa mà
    em đang chờ kết quả
    em muốn đi theo chồng vào Sài Gòn
    con sắp tới rồi ba
    em không quan tâm người ta nói gì nữa
    qua đường nhớ nhìn hai bên
    quán đóng cửa lúc mấy giờ
    đi bộ thôi cũng mệt
    lại dậy muộn, xui thật
    bạn em nói tuần sau nó cưới
    con tôi cứ nói về khủng long
    tay con tôi đầy bút màu
    con tôi viết là nó muốn xe đạp
    chồng tôi bảo tối nay làm muộn
    mẹ nói sẵn sàng về hưu rồi
    bạn gái em thích mèo
    em trai gửi ảnh chế lạ lắm
    bạn cùng lớp nói thích em
    có người trên mạng nói cung em xui
    đám tang hôm nay đông lắm, mong bác yên nghỉ
    nhức đầu quá uống gì
    đời em dạo này bình thường
    không thấy sân khấu từ chỗ này
    đầu óc em đi nghỉ mát trước rồi
    thi xong em đi biển
    không ngờ được vào chung kết
    đêm nào em cũng nghe nhạc trước khi ngủ
    trời mưa là đau gối, già rồi sao
    có kết quả xét nghiệm rồi, mỡ máu hơi cao
    con mới 6 tuần đã biết cười
    số phận bảo em đổi việc đúng không
    em cung sư tử và em muốn học nhảy, có lời khuyên nào không
    rớt nữa là t đổi ngành
    bạn thân không trả lời, giận em à
    cháu tôi nói với cô giáo là nó muốn làm cướp biển
    bạn cùng phòng lạ lạ, thích em chăng
    em nghĩ chồng em định làm gì bất ngờ
    con 14 tuổi nói ghét toán
    xin lỗi em tới trễ
    em đọc về cung của em trên báo
    xem năm sau cho em đi
    em để chìa khóa dưới chậu cây cho em gái
    muốn bế cháu
    em không đủ mạnh để mở cái hũ này
    không còn năng lượng để đi chơi tối nay
    dì mất để lại nhẫn, em đeo được không
    ông yếu lắm rồi, em muốn ở bên ông
    bác sĩ bảo em uống thuốc huyết áp
    ly hôn xong cuộc sống lộn xộn nhưng em lo được
    không chịu nổi chỗ làm này nữa
    có bầu nữa rồi, mong là con gái
    đang rối, cho em lời động viên
    mưa hoài đồ không khô
    muốn khóc khi nhìn số dư
    tặng gì cho sinh nhật anh ấy
    mai em không cần xe
    năm sau chắc tốt hơn
    em lên kế hoạch tiệc bất ngờ rồi, cô ấy không biết
    tỉnh dậy đau cổ
    em tên là Lan
    sao anh ấy chọn nó mà không chọn em
    dẫn em đi nhảy đi
    em muốn tới chỗ nào ấm
    chồng em đang đợi trong xe
    vợ tôi dạy giỏi lắm
    hít thở không khí trong lành thích ghê
    em xứng đáng được tăng lương
    em xứng đáng có người yêu tốt hơn
    tắt đèn giùm em với
    nước trong quá, xuống tắm đi
    nhà em ở tầng cao
    em thích cầu cũ
    cứ lái xe là em lạc đường
    em bỏ bữa trưa
    sáng nào em cũng uống vitamin
    em để dành tiền mua xe
    canh chín rồi
    em đang viết cv
    em tắm cho chó
    em bán xe đạp rồi
    vé của em bạn lấy đi, em bệnh rồi
    nhớ em không, hôm qua mình nói chuyện
    đừng giận, em tới trễ
    em gọi mà không được
    cảm ơn nhé, em đi ngủ đây
    em không trả lời là em đang tắm
    mai em không online là em đang trên máy bay
    tối nay mưa cũng được
    bài nói không thì em ở một mình cũng được
    anh ấy nói không thì em hỏi người khác
    không có kính em không thấy gì
    em bỏ thuốc lá rồi
    13 tuổi mà cao hơn mẹ
    45 tuổi làm lại từ đầu, háo hức ghê
    em thà đi bộ
    thà ở một mình còn hơn quen anh ấy
    chỉ có sô cô la giúp được em
    đi dạo xong em thấy khỏe hơn
    em thèm khoai tây chiên quá
    chân em bị muỗi đốt đầy
    xem chỉ tay cho em
    em làm đổ rượu ra ga giường
    bạn gái em buồn là nướng bánh
    bạn gái em giận, làm sao bây giờ
    em bắt gặp con gái trốn đi chơi
    em thấy kẹo trong phòng con
    bạn em để quên túi mà em gọi không được
    chị em muốn làm bác sĩ thú y
    ba em muốn đi câu
    chồng em về với hoa
    vợ tôi sinh rồi, con gái!
    học trò tôi vẽ con ngựa
    nói gì với người vừa mất mẹ
    em nghĩ tới chuyện chuyển nhà
    em học nhiều môn quá
    em đậu rồi!
    em thấy lạc lõng ở chỗ làm mới
    cứ đi đám cưới là em khóc
    ở bên anh ấy em thấy an toàn
    nha sĩ làm em sợ
    đám tang dì hôm qua, em buồn nhưng ổn
    mèo em bệnh nặng, bác sĩ thú y nói khó qua
    mơ thấy chết đuối là sao
    lỡ em không tìm được tình yêu thì sao
    thuốc cảm uống trước hay sau ăn
    em đổi ngành được không
    xem tháng sau cho em
    xem tình duyên cho em đi
    em muốn bế cháu em
    em không đủ cao để chơi bóng rổ
    ông em vào viện, em muốn chăm ông
    em thấy anh ấy online mà không trả lời
    chắc con đi học rồi em mới được yên
    mai em không ở công ty, gửi email nhé
    nếu có luân hồi thật thì chắc em là mèo
    bạn học em có con hết rồi
    lên cầu thang là đau gối
    em nợ bạn em một lời xin lỗi
    người yêu cũ đính hôn rồi, thấy lạ lạ
    có kết quả rồi, em đậu!
    tối qua lại đặt đồ ăn
    ở trường ai cũng bảo em giống ca sĩ
    em không ngừng nghĩ tới cái váy đó
    muốn ăn hết mọi thứ trong thực đơn
    đồ em đóng thùng rồi, mai chuyển nhà
    người giàu chắc hạnh phúc hơn
    anh ấy có tha cho em không
    sao nói khởi đầu mới, là công việc hả
    rút một lá xem tuần này của em
    ba chỉ chỗ để chìa khóa dự phòng
    đồng nghiệp nói em dễ thương
    xin lỗi em gõ nhầm
    tới đây thôi, mai nói tiếp
    em làm liền đây, em tỏ tình
    đồ em mặc không vừa nữa
    chuyển nhà là cực hình
    chồng la tụi nhỏ, em không thích
    em có cô đơn tới già không, bạn bè cưới hết rồi
    nhớ món của mẹ em đã mất
    bác ấy mất tối qua, xin cầu nguyện cho bác
    bác sĩ tâm lý nói em khá hơn rồi
    mơ thấy người chết cho tiền là điềm gì
    ba mẹ đang cãi nhau, em phải làm sao
    bác sĩ nói cảm thôi, mừng quá
    có kiếp sau thì em muốn làm mèo
    đêm nay là đêm cuối ở khách sạn
    tới đây thôi nhé, em buồn ngủ rồi
    không ai gặp lại cái ví của em
    từ khi sinh con em ít ngủ
    giá mà em cao hơn
    mong là con gái
    ước gì mai được nghỉ
    ba mẹ em cưới nhau 30 năm rồi
    ba mẹ em ly dị, em buồn nhưng hiểu
    em gái em đang yêu
    em trai em mê game
    em sợ người ta cười
    quần áo em chật hết rồi
    người ta giàu mà sao em nghèo
    người tuổi Tý hợp tuổi nào
    muốn ăn lẩu
    muốn uống trà sữa
    muốn đi ngủ
    muốn về sớm
    muốn có con
    muốn biết kiếp trước
    chắc em mập rồi
    chắc em phải học lại
    thôi em đi làm đây
    thôi để mai tính
    thôi em không hỏi nữa
    hết giờ rồi, mai nói tiếp
    hết phim hay để coi
    hết pin
    không thấy anh ấy trả lời
    không muốn sống ở phòng trọ này nữa
    không muốn sống xa mẹ
    không ngủ được vì cà phê
    không còn vé
    không còn chỗ trong vali
    không còn gì để mặc
    không ai đón em ở ga
    không ai rủ em đi chơi, chán
    sao mẹ không thích anh ấy
    mệt quá, nghỉ chút
    mệt vì thức khuya
    khóc vì phim
    đau bụng vì ăn ốc
    đau lòng khi thấy giá vàng
    chán cảnh chờ đợi
    cuộc đời em năm nay có gì mới
    cuộc sống sau cưới thế nào
    đời là bể khổ, ăn kem cho vui
    sống ở đâu cũng được miễn có anh
    sống chậm lại cho khỏe
    em muốn sống tới 100 tuổi
    chết cười với con mèo
    chết rồi, em quên nồi cơm
    chết dở, quên ví
    mệt muốn chết mà vui
    đẹp muốn chết
    vui muốn chết luôn á
    thích muốn chết mà làm bộ
    ngon chết đi được
    nhớ anh chết đi được
    ghét anh ta chết đi được
    ngày giỗ mẹ em nấu món mẹ thích
    bà mất rồi mà em vẫn để ảnh bà trên bàn
    thần chết trong phim đẹp trai ghê
    chào bạn, 3 giờ sáng rồi mà em không ngủ được vì mai phỏng vấn. em cứ nghĩ mặc gì và nói gì. bạn xem có suôn sẻ không
    từ khi tôi mất việc tôi được hai chỗ mời, một ở Hà Nội một gần ba mẹ. vợ tôi muốn ở lại đây. nên chọn chỗ nào
    em cứ xin lỗi mọi người hoài, làm sao bớt cả nể
    mới mua dao cạo, râu gọn hẳn
    em vấp chân, không sao
    không chịu nổi thêm một ngày nóng này
    làm sao quên người cũ nhanh
    rút trúng lá Death cho mối quan hệ mới, làm sao đây
    lá Death ra ba lần tuần này, muốn nói gì
    năm nào em cũng thắp nến cho mẹ
    dì trên trời có biết em có con rồi không
    nghỉ việc khi chưa có chỗ mới được không
    hôm nay không muốn gặp ai, muốn nằm thôi
    ba nhảy mà em ngại muốn trốn
    em trai không ra khỏi phòng vì game mới
    bạn em nhắn dài cảm ơn vì bữa tiệc
    độc thân em thấy ổn, còn mừng nữa
    trong tủ lạnh không có gì
    ngày nào cũng ăn món đó
    thi rớt, nói sao với ba mẹ
    nhiều năm rồi em không vui ở công ty này
    đêm nào em cũng khóc vì phim Hàn
    muốn ngủ thật dài sau tết
    em đang nhạy cảm, chắc sắp tới tháng
    tối thứ bảy một mình buồn ghê
    nhớ hồi nhỏ quá
    không biết sao viết cái này, chán thôi
    chưa kể ai nghe nhưng em thích bạn thân
    hồi hộp cho ngày mai, không biết có suôn sẻ không
    vợ tôi mất rồi, các con bảo tôi đi du lịch
    ba mẹ cãi nhau hoài, làm sao để khỏi bị kéo vào
    ba mẹ sắp ly hôn, em ở với ai
    em hay xin lỗi quá
    khó từ chối người khác quá
    vấp té, đau mà không sao
    té mà không nặng
    ở nhà chỉ có em nấu ăn
    cuối tuần không muốn gặp ai, muốn xem phim
    hôm nay lười nói chuyện, đang bực
    muốn trốn khi ba nhảy
    bạn em cảm ơn vì bữa tiệc
    ngày làm cuối trước khi nghỉ lễ
    hồ không sâu đâu
    không chắc em tới đúng giờ
    không ai cần ba cái xe
    cầu cho em thi bằng lái đậu
    sắp tới tháng nên em cáu
    người yêu cũ thành kỷ niệm rồi
    đủ rồi, đừng bỏ thêm ớt
    tập 20 phút mỗi ngày là đủ
    em còn hai ngày phép
    muốn ngủ thêm chút
    mong đây là việc cuối hôm nay
    ảnh cũ xóa hay giữ
    em không trả lời là em ngủ rồi
    em về trước có ai giận không
    em hứa ăn kiêng mà không nổi
    mỏi tay vì đánh cầu lông
    cắn phải lưỡi chảy máu
    muỗi cắn ngứa tay quá
    mười ngày không mua sắm rồi hôm nay lại thua
    em sợ chỗ cao
    cứ ra ban công là em tưới cây
    thấy mèo là muốn vuốt
    mai muốn chạy bộ sáng
    muốn lặn ngắm san hô
    yêu là cảm giác thế nào
    mua thuốc chuột ở đâu, bếp nhiều chuột quá
    dao cùn rồi
    bị lừa 50 nghìn trên mạng
    bị từ chối, quê ghê
    hôn phu em theo cung thì thế nào
    ba ơi chờ con ở sảnh nha
    sắp gặp nhau rồi, em đang trên đường
    20 tuổi nên làm gì
    em có chị gái
    nhà em ở Huế
    em là con giữa
    người em mệt hết
    mai có họp
    soi gương thấy giống mẹ ghê haha
    mẹ ơi con xin lỗi con làm vỡ bình
    em nghĩ tới lúc báo tin có bầu cho mọi người
    già quá để đi bar
    thứ năm sơn nhà
    vay mẹ 200 nghìn, chắc bị la
    một tuần anh ấy đã quên em, làm sao để thôi quan tâm
    đây là chia tay hay anh ấy sẽ quay lại
    em tới sinh nhật ông đây
    k ai xach do giup e
    ai cung khen toc moi
    bạn em nói sắp nghỉ hè rồi mua đồ bơi
    ba vui hẳn từ khi về hưu
    vợ tôi cười vì ảnh chế
    bạn gái gửi ảnh hình xăm
    làm sao thuyết phục chồng nuôi chó
    tới lượt em xếp hàng
    ghi tên em vào danh sách khách
    sao em phải vào lúc 7 giờ
    em không xin thêm phô mai
    chuẩn bị đồ đi đám cưới rồi
    b trai đi vắng, e ngủ ko ngon
    hom nay hong mun gap ai, mun nam thoi
    toi nay tu tap tren san thuong dc k
    vui mún chớt lun á
    e bé cuối cùng cg ngủ
    a ay con giu thu cua e k
    e mun bế cháu e
    doi qa muon chot
    cho e mo co song dc hong
    hoi hop cho ngay mai, hok bik co suon se hok
    ba mat nam ngoai de lai bo bai tarot. e dung dc hok
    e ten la lan
    bực con b, mun chặn nó luon
    hong sao, sắp nghỉ lễ rùi
    xau ho mun chot
    me toi cu mun theo toi di cho
    met mun chot ma vui
    a ay khong quay lai thi e tim ng khac
    hoi cau cuoi r e di ngu
    ng yeu cu coi nhu chot rui
    ko mun song ở phòng trọ này nx
    thi rớt, ns sao vs pa mẹ
    mai e hong di lam
    tói nay em ns chia tay
    hok mun o bua tiec nay
    ko co ca phe mik sog ko noi
    ko muốn đánh thức e bé
    chờ con ngủ r e mới xem phim đc
    có chet e cũg k tha cho nó
    e trai e mê game
    e vap chan, ko sao
    sao mk chua dc thang chuc
    chet rui nguoi ta di dau
    e mun nghỉ việc
    e ns dối e gái, hối hận
    yeu a ay chet di dc
    em hong bit lam j voi doi minh
    tuổi này còn ở vs pa mẹ, bh có nhà
    e goi ma k dc
    that ra e tra tien cho a ta de lam j
    từ khi a ấy có việc mới tụi e ít gặp, có nên ns hok.
    tò mò mún chết ko biết anh ấy nghĩ j
    e k tra loi la e dang tam
    ns với a ấy là e giết chị đấy haha
    lanh qua hong mun day
    chắc e mập r
    chi phi song cao qa
    ở công ty k ai nghe e ns
    con tuoi teen hong chiu ns chuyen vs toi
    b cung lop ns thich e
    ngừng thuốc dc hok
    giúp e dc không
    ng ta tuong em hoc sinh ma em di lam r
    đắt mun chớt
    ko con j de mac
    k mún cưới sớm
    a e mất hồi nhỏ, thỉnh thoảng e vẫn ns chuyện với a
    hok ai tin e 40 tuổi
    b e giận, e phải làm gì
    đói bụng mun chet
    cho con gái di chơi một mk đc k
    e sợ e gái e lấy ông đó
    b la ng dau tien e ke, e co bau r
    hnay nhảy dù dc hong
    mệt đầu wa, nghe nhạc j
    e buong dc a ay roi, nhe ng
    chet, e trễ học
    anh ấy hok mún gặp bố me e
    bh e chết
    toan qa suc vs e
    bh con moi dc ve que, con nho com me
    a ấy hạnh phúc vs ng khác rùi, bh e quên đc
    minh hok mun sog chung nha vs me chong
    pa me k cho em di choi xa
    em cung su tu va e mun hoc nhay, co loi khuyen nao ko
    bh e moi co ng yeu, e cho lau rui
    e mún bik
    e ghét công việc của e
    thui t hok mun lam bai tap dau
    e mun sog lau
    dong nghiep hok thich e
    b thân e sảy thai
    ve cua e b lay di, e benh rui
    tui e con co hoi hok
    hok có mèo e sốg hok nổi
    b e nhắn dài cảm ơn vi bữa tiệc
    ng e thương ở xa
    ghen mun chớt
    mai e ko can xe
    hok co ca phe la e khong sog noi
    a ấy làm e đau mà e vẫn yêu
    người e thích hnay cười vs e
    ns với pa la con về trễ
    e ko ở lâu được, e có họp
    a ay buong tay em ra, nghia la j
    b có tin kiếp sau k
    bik j thi nhan e
    bài ns hong thì e ở một mk cg đc
    ghét a ta chet di được
    chồng còn thương e hong
    xấu hổ mun chết luon
    e mun di theo chồng vào sài gòn
    pa em mun di cau
    dao nay em hok giong e
    mun thui cai nhau
    ng sog lau co tuong j
    ko nhớ đêm qua mơ j
    b cùng bàn hay nói chuyện vs em, có thích em k
    cho em thôi nghĩ về a ấy dc hong
    e có nên nhắn trước hok
    e yêu cuộc song của e
    con cái lớn hết rồi, tôi mún mở quán, đc hok
    co ay con tinh cam vs e k
    buồn wa, di ăn j hong
    cai j cug dat
    hôm nay em ôm các con, lớn hết rồi
    em nắm tay anh ấy lần đầu
    bạn em cưới hết rồi, kế tiếp là em
    đây là từ chối hả
    hôm nay tiệm nào cũng đóng
    5 giờ mà ngoài trời tối quá
    cứu em, em thua bài rồi
    em chọn đồ đi hẹn hò rồi
    vợ tôi khóc vì cắt hành
    con tôi đánh trống cả ngày
    em trai đập cửa nói em phiền
    đi bộ mệt hơn đi xe đạp
    không chờ nổi nữa, mai đi chơi rồi
    không ăn nổi nữa, no quá
    em ổn, cảm ơn
    giúp em chọn váy
    nói với em gái đừng ồn
    nói với mẹ là em về trễ
    con làm vỡ chén, xin lỗi mẹ
    em báo tin vui cho ba mẹ rồi
    em tới nhà ông chơi
    em đứng xếp hàng
    khách mời đám cưới có ai
    bạn không mời em, em tủi
    thêm đá hay không đá
    chắc em thiếu máu
    em không muốn thức dậy đi làm mai
    em chỉ muốn ngủ, chúc ngủ ngon
    ngày nào em cũng mong là thứ sáu
    mua cái xe đó là sai lầm
    em muốn nhảy lên vì vui
    tối qua em đứt tay vì lon
    em nghĩ về đồ ăn nhiều hơn mọi thứ
    đừng nói ai nhé, em có bầu
    mưa thì có ai tới tiệc em không
    sợi dây chuyền là quà cho bạn thân
    em 17 tuổi, mong tới 18 ghê
    chồng em là lính, tết có về không
    cô em bị ung thư, chữa trị tốt lắm
    cuối tuần các con ở với ba, em chán ghê
    con trai tôi gãy tay vì đá bóng
    chị em năm ngoái mổ, giờ khỏe rồi
    chú cô đơn từ khi thím mất, làm sao cho chú vui
    lá cái chết nghĩa là chia tay hả
    bao giờ em hết nợ
    không có người yêu cũ em sống tốt hơn
    em sắp đi du lịch và không ai cản được
    bóng đá em kệ
    muốn ngủ quá trời
    muốn ăn pizza thật đó
    em viết thiệp mời cho mọi người
    đừng khóc, phim thôi mà
    sắp tới em hết độc thân
    không tìm ra đôi vớ nào
    chạy bộ đau gối quá
    ba mẹ chắc tự hào
    ai nói gì em cũng kệ
    họ chê em lùn
    đêm nào em cũng cầu điểm cao
    trời thế này thà ở nhà
    người chết có về trong mơ không
    ông đã mất có ưng hôn phu của em không
    ngày nào em cũng cầu may mắn
    em không muốn dậy sớm đi học
    em không muốn thức dậy lúc trời lạnh
    em 17 tuổi, muốn ở riêng
    sắp cưới rồi và không ai cản được em
    năm ngoái em đi Nhật
    muốn ăn quá đi
    muốn về quê quá trời
    hôm nay ông tròn 90 nếu còn sống
    cá chết rồi, con em đòi nuôi chuột
    lo đám cưới nhức cả đầu
    ăn kiêng làm em cáu
    mẹ sinh đôi đây, mệt rã
    không muốn có con, có sai không
    muốn nghỉ chơi với nó
    mèo em nhảy từ ban công xuống, may không sao
    tự cắt mái xấu ghê
    em xăm ở cổ tay
    cổ tay đau vì gõ phím
    sẹo mổ khô rồi
    thuốc uống trước hay sau ăn
    ai cũng được nghỉ trừ em
    ai cũng nhảy giỏi hơn em
    đi tiệc em thấy mình vô hình
    bạn bè đi chơi không rủ, em tủi
    thấy mình ngốc vì tin anh ta
    ăn bánh xong thấy có lỗi
    đang kẹt xe
    em dở chuyện chào tạm biệt, hay khóc
    cơ hội cuối mua vé
    điếu thuốc cuối, em bỏ thuốc đây
    tối nay hẹn hò
    mai em tháo niềng
    mong tới mai ghê
    chồng tương lai em thế nào
    sợ tương lai mà cũng háo hức
    lo mẹ mổ
    con khóc vì bóng bay bay mất
    mẹ em buồn từ khi về hưu
    ba em cứng đầu
    không hiểu sao t còn thức
    bạn sẽ nói gì với người không trả lời tin nhắn
    càng ngày càng khó tìm vé rẻ
    lại rớt bằng lái, sao nói gì
    cả nhóm đi nghỉ, em làm một mình
    không muốn 30 tuổi mà chưa có nhà
    em đây nữa nè, rút bài giùm em
    đang muốn mua giày kinh khủng
    em hái hoa ra mộ bà
    chỗ yên tĩnh duy nhất trong nhà là phòng tắm
    con chó em chết tối qua, nó 14 tuổi, cả nhà khóc
    mẹ sẽ khóc ở đám cưới em
    giá mà mạng nhanh hơn
    muốn ngủ mà chưa cho mèo ăn
    bạn cùng lớp gửi ảnh mèo rồi chúc ngủ ngon
    tử vi nói đi xa, đi đâu nhỉ
    cho em ra khỏi nhóm này
    cả nhà có mình em không biết hát
    bye, xe buýt tới rồi
    hôm nay tới đây thôi, cảm ơn
    em không cần chú ý, em cần tăng lương
    mai em bay, hôm nay xếp đồ
    không tiền đi chơi, chờ thưởng
    bác em mất vì đau tim, em còn sốc
    công việc này vắt kiệt em, cần đổi không khí
    muốn ngủ trưa mà mẹ đang nấu cơm
    muốn ngủ trưa mà con chó cứ nhìn em
    muốn ăn mà mai còn đi làm
    muốn việc mới mà lỡ mua vé ca nhạc rồi
    muốn đi chơi mà mai còn đi làm
    muốn ăn mà mẹ đang nấu cơm
    nghĩ tới chuyển nhà mà ở trường không ai biết
    cơm lại khê từ khi chồng đổi việc
    muốn việc mới mỗi lần ăn xong
    muốn đi chơi mà tuần sau chị em cưới
    ghét thứ hai mỗi lần nhìn số dư
    ghét thứ hai mà phải đón con
    cơm lại khê mà mới thứ ba
    ghét thứ hai mà chưa cho mèo ăn
    nghĩ tới chuyển nhà mà mai còn đi làm
    muốn ngủ trưa mà chưa cho mèo ăn
    muốn ăn mà con chó cứ nhìn em
    lười nấu ăn trong khi cả nhà xem tv
    em mệt mà mẹ đang nấu cơm
    đói ghê mà chưa cho mèo ăn
    muốn đi chơi mà lỡ mua vé ca nhạc rồi
    em cắn móng tay tới chảy máu, tật xấu
    em mở lại nhật ký cũ
    em gái hỏi nhẫn mới, em nói dối
    nói với con tôi là tôi tự hào, điểm nó cao
    em không kịp nấu, đặt đồ ăn thôi
    đêm nào cũng chạy bộ ven sông
    con sông sau nhà hay ngập
    vũ trụ ơi cho con đi biển
    cho con ra khỏi nhóm chat
    em thôi ăn thịt rồi, thấy khỏe
    theo em ra chợ đi
    hôm nay vậy là xong
    mai em bay đi Nhật
    em đăng ký hiến máu
    tim em chỉ có anh ấy
    đêm nào tôi cũng coi cửa khóa chưa
    em giấu quà không cho mẹ thấy
    em lập danh sách cách tiết kiệm
    em tra google cách nấu cà tím
    đội em thua thì em buồn
    chú mất đột ngột, em sốc quá
    chết cười với clip này
    chết mê chết mệt anh ấy, làm sao đây
    cái máy chết tiệt này lại hỏng
    chết thật, trễ giờ rồi
    đứng hình chết lặng khi gặp người yêu cũ
    mạng chết từ chiều
    chuột chết trên trần, hôi quá
    nhân vật em thích chết ở tập cuối
    cá betta em chết
    gà nhà em chết hết vì dịch
    đường cụt trước nhà có xấu phong thủy không
    nhớ anh ấy muốn chết
    sợ rắn muốn chết
    ngượng muốn chết luôn á
    ăn no muốn chết
    chờ muốn chết mà xe chưa tới
    muốn sống tự lập
    muốn sống yên bình với anh ấy
    đời em cứ vậy hoài, bao giờ đổi khác
    cuộc sống đang rối
    mệt vì sống xa ba mẹ
    người chết có thấy mình không
    sợ già cô đơn, bao giờ em cưới
    mẹ bệnh nặng, em sợ mất mẹ
    cân hoài không giảm, nản ghê
    ăn chay mệt muốn nằm
    té ở siêu thị ngượng muốn biến mất
    bỏ cuộc theo đuổi cô ấy
    sếp đáng ghét muốn đấm
    em trai đáng ghét muốn cốc đầu
    vết thương ở gối con lâu lành
    thà ế còn hơn quay lại với anh ta
    thà chết chứ không nhắn trước haha
    thà chết chứ không ăn khổ qua
    anh ấy nói chết vì em, có sến không
    em viết thư cho bà
    xin lỗi làm phiền, cho em hỏi giờ mở cửa
    xin lỗi đã làm phiền buổi tối
    chó em chết rồi, con em khóc hoài
    mẹ không biết em rớt toán
    ba cứ nói chuyện về hưu
    tối qua lại gặp ác mộng, nghĩa là gì
    làm sao về sớm mà không làm cô ấy buồn
    xỏ khuyên có đau không
    đêm nay ra lá sun thì em nhắn anh ấy
    em viết thư cho mẹ ngày của mẹ
    xin lỗi làm phiền, gửi lại link giúp em
    nghĩ tới nghỉ hè là em cười
    không dám nói chuyện với cô ấy
    đồ chơi hỏng, vứt hay sửa
    tưởng tượng trên núi yên tĩnh cỡ nào, thích ghê
    không cần lời khuyên, cần sô cô la
    rút bảo hiểm mua nhà được không
    anh ấy nói chết vì em cũng được, có lố không
    bà yếu lắm, về ngay hay để mai
    sao người tốt chết trẻ
    tháp, death, devil ra cùng lúc, xui hả
    bạn cùng phòng ngáy, ba ngày không ngủ
    ai lấy sofa cũ không, cho không
    làm sao nói với ba mẹ là em có bầu
    chỉ cần một người khen em đẹp
    tay có vết mèo cào, có thành sẹo không
    báo thức không kêu, lỡ tàu
    ghét là mình vẫn còn thích anh ta
    nóng lòng được làm dì
    không ai tin em gặp anh ấy trên tàu
    bài nói hết một chu kỳ, là hợp đồng làm việc hả
    lá death chắc nói về ăn kiêng của em haha
    chuột hamster già rồi, chuẩn bị cho con thế nào
    đôi lúc muốn xách balo đi Đà Lạt
    muốn được ôm rồi ngủ
    hết đường rồi, bản đồ chỉ sai
    khói bếp hàng xóm bay vào nhà
    giá mà đề thi dễ
    giá mà pizza tới sớm
    nóng lòng được làm cậu
    không cần bác sĩ, trà nóng thôi
    không cần trị liệu, cần đi chơi
    nói em đừng mua đi
    cản em trước khi em đặt hàng
    nói chuyện với em trong lúc chờ xe buýt
    thêm một email nữa là xong việc
    màn hình điện thoại vỡ nát
    từ khi cô ấy chuyển đi em chỉ muốn qua thăm
    chỗ ngồi của em cạnh cửa sổ
    mai em nhắn nữa nhé
    em xóa lịch sử web rồi
    em đọc sách lúc mọi người ngủ
    sáng nay uống cà phê với mẹ
    em cho mèo ăn hai lần, quên mất
    hàng xóm đánh trống ban đêm, cứu em
    ở công ty như cái máy
    lạc trong nghĩa trang tìm mộ ông
    mèo cào tay, bôi thuốc gì
    vết trầy này có để lại sẹo không
    đang ăn kiêng, đói quá
    nhịn ăn có tốt cho em không
    thiếu ngủ như xác sống
    anh ấy im lặng luôn, đau lòng ghê
    cây em chết hết
    cắt hành đứt tay
    đau lưng muốn chết
    chết rồi đi đâu
    sợ chết
    muốn trốn ra đảo một tháng
    muốn nghỉ việc đi vòng quanh thế giới
    thôi bỏ, anh ta không đổi đâu
    chuyển nhà, chào tạm biệt bạn cùng phòng
    con buồn vì hamster chết
    hết tiền tới thứ sáu
    sao đời em rắc rối vậy
    bao giờ mọi thứ tốt hơn
    thi rớt, thi lại không
    giá mà em trẻ lại
    giá mà quay lại được với người cũ
    cuối năm lúc nào cũng căng
    tụi em tới hồi kết rồi hả
    đời khó mà vẫn phải đi tiếp
    thà trễ còn hơn không tới
    không chờ được nữa, đói rồi
    đèn hành lang hỏng, tối quá
    muốn kết thúc cuộc họp này
    quá muộn để ăn tối
    mong xe buýt tới
    hối hận vì hồi đó không tỏ tình
    buồn ngủ quá trời
    muốn ngủ mà muốn ăn bún nữa
    nếu em ăn hết tủ lạnh thì sao
    bài tập em viết xong rồi
    đừng chờ em, em tới trễ
    nợ của tôi còn ít thôi
    chết rồi linh hồn đi đâu
    mặt em như xác sống vì thiếu ngủ
    mệt sau ca đêm
    ngày nào tốt để viếng mộ ba
    chán muốn ngủ trong lớp
    hai con còn nhỏ, tắm cũng không kịp
    ba mẹ thấy hình xăm của em rồi la
    muốn nhắm mắt năm phút
    em 14 tuổi, muốn nuôi chó, mẹ không cho
    thạch anh hồng để làm gì
    em để quên dù ở thư viện
    cuối tuần em có kế hoạch rồi
    không nghe tin em nghĩa là trên núi không có sóng
    nói thật với em đi
    đầu em chậm từ khi bị covid
    mèo trên mái nhà không chịu xuống
    ba đang chào tạm biệt chiếc xe cũ
    làm sao cho bạn em thôi hút thuốc
    đôi lúc muốn làm con nít lại
    sao lại ra lá đó
    đám cưới to cũng khỏi cần
    ba không chịu ăn rau
    hàng xóm mất, không thân mà thấy lạ
    nóng làm cà chua héo
    viết gì cho mẹ ngày của mẹ
    em không muốn dậy đi làm, lạnh quá
    mai em không muốn đi học sớm
    em sống thọ tới bao nhiêu tuổi
    muốn ngủ quá, mai tính
    xin lỗi làm phiền, shop còn hàng không
    xin lỗi, cho em hỏi đường
    không tìm ra chìa khóa
    không ai cản được em mua váy này
    em mổ ruột thừa xong khỏe rồi
    mai đi Đà Lạt, chúc em vui đi
    hồn ma hay về ban đêm không
    lá death cạnh lá star nghĩa là gì
    sắp sập nguồn, hỏi nhanh nhé
    câu dễ thôi, có hay không
    ghét dậy sớm đi ca sáng
    bị sếp la, em khóc
    bị đuổi việc, giờ sao đây
    nhịn ăn là đói suốt
    ác mộng thấy chìm dưới nước
    không thôi nghĩ về người cũ được
    không muốn ở ghép nữa
    muốn sống ở Đà Lạt một ngày nào đó
    con dọn ra riêng, em thấy vắng
    không ai tới câu lạc bộ sách của em
    ở nhà không ai nghe em
    bạn bè đi xem nhạc không có em
    không biết mình muốn gì trong đời
    té cầu thang, chỉ bầm thôi
    bác sĩ cho thuốc tuyến giáp mới
    da xấu quá, dùng kem gì
    muốn độn thổ, thẻ bị từ chối lúc hẹn hò
    dốt máy tính lắm
    đồ chơi cũ em cho trường mẫu giáo
    tạm biệt đường nhé
    thi xong rồi, nhẹ cả người
    bà mất, em giữ khăn của bà trong ngăn kéo
    tết nào nhà em cũng ra mộ
    trưởng nhóm nghỉ, em làm hết
    ca đêm làm hỏng da
    ăn kiêng xong lại lên ký
    mở mắt không nổi
    con tôi quậy quá, bao giờ mới hết
    anh ấy yêu em hay yêu tiền em
    không muốn dậy lúc sáu giờ
    giá mà tới hè rồi
    giá mà ba gọi thường hơn
    mong máy bay đừng hoãn
    tay bị mảnh kính cắt, khâu ba mũi
    con tôi trầy gối
    chó hàng xóm sủa cả đêm
    chú em ở tù, sắp ra chưa
    thấy không ai coi trọng ý kiến em
    bye, tàu tới rồi
    em cho em trai xe đạp cũ
    viết thư cho mình sau này, viết gì
    sống ở biển sướng ghê
    bạn làm ấm cả căn phòng
    Hãy hoàn tất hồ sơ ngày sinh trước khi bắt đầu.
    Bạn muốn so với ngày sinh của ai?
    Lông mày
    Phụ đề sẽ hiện khi chủ phòng bật.
    hội trà gừng đây 🙋‍♀️
    Đang bắt đầu...
    Lá số của bạn đang ở trước mặt tôi. Năm nay cần kiên nhẫn.
    Đổi giọng
    Vận mệnh
    Chọn báo cáo và hồ sơ để tạo báo cáo thử.
    Bài viết
    Lượt đã dùng để tạo câu trả lời không thể hoàn lại.
    là MÌNH đó, đang chờ tin nhắn 😭
    Số tiền vượt mức tối đa RM 9999 mỗi lần.
    Chưa có mã QR của cộng đồng.
    Cần cung cấp thông tin danh tính và chuyên môn hợp lệ.
    **Bài không cho thấy điều đó.**
    Không tải được thông tin chuyên gia.
    1 - 3 ORLAVO Coins
    thử thách dạy ta điều gì đó
    Ưu đãi
    sự cân bằng
    Không tải được ảnh chứng chỉ lên.
    Không tải được nhiệm vụ hôm nay.
    Ước tính khoảng 1.63. Số tiền cuối cùng theo tỷ giá lúc xử lý.
    Ánh sáng ngôi sao kia lên đường từ trước khi ta sinh ra. Nó không vội phán xét ai đâu.
    Hãy chờ họ trả lời hoặc theo dõi rồi mới gửi tiếp.
    Người này rời đi và không thể quay lại phòng
    Đang bật phụ đề...
    Hỏi AI
    Mình mù màu, nên ngày nào cũng may.
    hello, lần đầu mình vào đây 👋
    Không tải được trạng thái theo dõi.
    PK tạm thời không dùng được
    Theo dõi chủ phòng rồi rời đi
    Hành tinh của B
    Tâm trạng của tháng
    Nhạc nền
    Điềm không báo trước điều gì, nó chỉ cho thấy bạn đang bận lòng chuyện gì. Ngay trước đó bạn đang nghĩ gì?
    Kết thúc
    Chọn giờ
    Sắc thái
    Hãy tải lên cả hai mặt giấy tờ trước khi gửi.
    Không thể chia sẻ mã QR.
    Mai mình thử ngay, trước khi kịp đổi ý.
    Rút về Trung Quốc chỉ hỗ trợ năm ngân hàng lớn.
    Thông tin cơ bản
    Lời luận giải để suy ngẫm và thưởng thức, không thay thế tư vấn y tế, pháp lý hay tài chính.
    Sự nghiệp
    Bắt đầu lúc
    Tỷ lệ thành công
    Bật thông báo
    bắt đầu trước khi thấy sẵn sàng
    Có thay đổi. Hãy tải lại và thử lại.
    Xem, trò chuyện và lên sóng cùng
    Chủ tinh
    Hồi trước ba mình cũng hay nói vậy.
    Hồi quy Mặt Trăng
    Các nhà của B
    Hỏi một câu ngớ ngẩn được không ạ?
    Tìm cơ hội tài chính
    Tắt phụ đề
    Trải bài Bảy Hành Tinh
    Còn trống
    Số một: bắt đầu đi. Số hai: cứ hỏi số một xem đã nghĩ kỹ chưa.
    Chủ phòng đã mời bạn ra khỏi phòng này.
    Mình không đọc bầu trời như mệnh lệnh. Nó là dự báo thời tiết: mang áo khoác, rồi cứ đi.
    Bố mẹ mình số bốn và số sáu. Hèn gì lọ gia vị nào cũng dán nhãn.
    Mô tả thêm (không bắt buộc)
    Lá số hé lộ điều gì?
    Dịch vụ phát trực tiếp đã đạt giới hạn sử dụng. Vui lòng thử lại sau.
    Xác nhận
    Đánh giá
    Đưa ra khỏi buổi phát
    Tin về tài khoản và các buổi tư vấn của bạn sẽ hiện ở đây.
    Nhà em cần ngày mùa mát, mà dì em không đi được thứ Bảy.
    Đã gửi đánh giá của bạn.
    Dung sai
    Băng đô nỉ
    Bạn đang ngoại tuyến. Hãy kiểm tra kết nối rồi thử lại.
    Nói lại câu đó đi. Mình nghĩ có người đang cần nghe.
    Bạn đã đánh giá buổi tư vấn này.
    Một lá là đủ. Mười lá thì mình chỉ nghe điều mình muốn.
    Bạn trả một lần cho cả buổi tư vấn khi gửi câu hỏi.
    Lắng nghe, nhưng đừng tin tuyệt đối
    Đang tải danh sách theo dõi...
    Yêu cầu mất quá nhiều thời gian. Hãy thử lại sau ít phút.
    Vui lòng xác minh danh tính trước khi tiếp tục.
    Tính năng tạo chân dung chưa khả dụng. Bạn sẽ không bị trừ ORLAVO Coins.
    Có lần mình mặc màu xui đi thi. Đậu. Nhưng KHÓ CHỊU cực kỳ.
    Quà đã đến nơi.
    Mộc đến từ những buổi sáng ngoài trời, và từ bất cứ thứ gì bạn nuôi lớn, một chậu cây hay một tay nghề.
    Tất cả
    Nhắc khi người dẫn đã theo dõi phát trực tiếp
    Số bảy, món đồ lớn hãy đợi đến thứ Năm. Số bốn, gọi cho người bạn còn nợ một cuộc gọi đi.
    ID phiên
    Buổi tư vấn đang diễn ra
    Đang tư vấn có tính phí
    Hai người không cần giống nhau. Chỉ cần cả hai đều muốn hiểu.
    Tin nhắn có thể dài tối đa 500 ký tự.
    Tối nay không khuyên gì cả, trừ khi có người muốn. Chỉ có tai thôi.
    Xem ai đang live
    Kết thúc phát
    Mình sơn cửa màu xanh. Giờ bác đưa thư cười với mình.
    Tư vấn thoại
    Đáng đọc
    Tài khoản này chưa được bật ORLAVO Live.
    Quay lại từ tóm tắt buổi tư vấn
    Đang gửi yêu cầu tư vấn miễn phí
    Đã kiểm tra xong. Xem kết quả trong đơn hàng.
    gọi tên thói quen đang trói mình
    Yêu cầu đã hết thời gian chờ. Vui lòng thử lại sau.
    Tin nhắn này quá dài. Tối đa 5.000 ký tự.
    Tìm theo tên
    Tư vấn đang diễn ra
    Để dành một ít ngay ngày nhận lương, đừng đợi đến cuối tháng.
    y chang mình luôn 😭😭
    Chưa có ai khác ở đây.
    **Có thể có một phần.** Hãy hỏi thật bình tĩnh, trước khi nó lớn lên trong đầu.
    Ngôi sáng mà không nhấp nháy là hành tinh. Sao thì nhấp nháy, hành tinh chỉ nhìn lại ta thôi.
    Cái Chết
    Trạng thái tư vấn đã thay đổi. Vui lòng thử lại.
    Thanh toán Alipay chưa hoàn tất. Vui lòng kiểm tra kết quả thanh toán trước khi thử lại.
    Tên chủ tài khoản phải trùng với tên đã xác minh.
    Muốn xin thì đeo vàng, muốn chờ thì đeo bạc. Luật của bà mình, bà có ba cửa hàng.
    Cài đặt buổi phát
    Xác nhận thanh toán
    Không có micrô nào dùng được ở đây. Hãy kết nối micrô, hoặc đóng ứng dụng đang dùng micrô, rồi thử lại.
    Đang tải các buổi tư vấn...
    Khoan, mình muốn ghi lại. Bút đâu rồi nhỉ?
    Đồng ý điều khoản tư vấn viên
    Người này đang dùng ưu đãi dành cho người dùng mới.
    Cần xem lại
    Lịch sử không gian trên thiết bị này sẽ bị xóa.
    Khoản thanh toán này đang được kiểm tra. Chạm lần nữa để xem kết quả, bạn sẽ không bị trừ hai lần.
    Cha mẹ
    mang lại hơi ấm
    **Nghiêng về có.** Cứ tiếp tục như bây giờ, tuần sau hỏi lại mình nhé.
    Mình đến rồi đây 🥳
    Bạn đang có một buổi tư vấn chưa kết thúc.
    Mình tặng hoa không phải để thắng. Vì hôm nay bạn làm mình cười.
    Mình uống trà túi lọc. Xin đừng đuổi mình ra.
    Anh ấy tuổi Dần, mình tuổi Thân. Ai cũng can. Đám cưới vui lắm.
    Đang tải tóm tắt buổi tư vấn...
    Kết thúc buổi tư vấn ngay bây giờ? Thời gian còn lại sẽ mất.
    Mình uống trà kéo! Kéo đổ mất nửa cốc. Vẫn đáng.
    Trong bạn có hai người: một người dám đi, một người kiểm tra khóa cửa. Họ là một đội tốt.
    Khoan, mưa rồi. Cả chợ chui vào mái bạt sầu riêng. Cầu nguyện cho mình.
    Mình sẽ không mở cửa nữa. Nhận ra điều đó thật nhẹ lòng.
    đang mặc luôn nè!! 💚
    Thông điệp từ vũ trụ đôi khi cần thời gian. Hãy giữ câu hỏi trong lòng.
    Theo dõi & Rời đi
    Không có ưu đãi hết hạn
    Buổi tư vấn này đã hết hạn.
    Ai tiếp? Không cần gan dạ. Chỉ cần nhớ màu cánh cửa.
    Thử lại
    Thanh toán chưa hoàn tất. Vui lòng kiểm tra đơn hàng trong Google Play trước khi thử lại.
    Hỏi đáp
    Đối thủ
    Thẻ này chưa khả dụng.
    Lượt tư vấn
    Phần luận tính cách chưa sẵn sàng.
    Song Tử
    Chân dung người bạn đời định mệnh
    bốc giúp em một lá điii 🙏✨
    Thế Giới
    Bạn có thể liên hệ với tôi qua tư vấn 1V1 nhé~
    Lưu chân dung
    con tim!! luôn luôn 💘
    Không tải được thông tin xác minh.
    Kết thúc tư vấn?
    hy vọng thêm một chút nữa
    Biệt danh
    Không thể hiển thị ảnh chân dung. Hãy thử tải lại kết quả đã lưu.
    **Mình chưa dám kết luận.** Ngược lại cũng có thể đúng.
    Đập ×10
    Hãy xác minh danh tính trước
    Khoan, để em xem vở. Trụ ngày là mình, phần dưới là… giặt đồ? Không. Là bạn đời!
    Băng đô mái
    Buổi tư vấn kết thúc khi hết lượt trả lời hoặc hết giờ.
    CHÂN DUNG NGƯỜI BẠN ĐỜI ĐỊNH MỆNH CỦA BẠN
    Nhập ID buổi phát
    Ai phải dậy sớm thì đi ngủ đi. Mai tụi mình lại ở đây.
    của tư vấn viên
    Thanh toán WeChat chưa hoàn tất. Vui lòng kiểm tra kết quả thanh toán trước khi thử lại.
    Nỗi lo về tiền sẽ nhỏ lại khi được viết ra giấy.
    Xem cung Nô Bộc trước cung Phu Thê. Ngoài đời cũng theo thứ tự ấy.
    Tư vấn văn bản
    ID người dùng
    Mình mang xoài đến. Có muối ớt, dĩ nhiên.
    Mình là Sư Tử nên mua cái giá điện thoại màu vàng. Nó chẳng giữ được gì.
    Đang chờ người còn lại
    lòng can đảm dịu dàng
    Năm ngoái mình cũng y chang vậy.
    Đang có một buổi tư vấn miễn phí diễn ra.
    Danh tính của bạn đã được xác nhận. Bạn không cần làm gì thêm.
    Báo cáo đã chọn không còn nữa.
    Đã thu hồi
    Hệ thống đã kết thúc buổi tư vấn này.
    Không biết mình có tin không. Chỉ biết là mặc đồ thấy vui hơn.
    Thủy đến từ giấc ngủ, từ sự yên tĩnh, và từ một lần đi dạo bên sông hay biển.
    Không thể bắt đầu tư vấn. Vui lòng thử lại sau.
    Nhập biệt danh tư vấn
    gửi cho cả nhà xem luôn 💌
    Chân dung của bạn đã sẵn sàng
    Mình mơ đi thi một môn không tồn tại. Rớt.
    Tình yêu hiếm khi cần cố gắng hơn. Thường thì nó cần một câu nói thật lòng.
    Đồng bộ thông tin buổi phát bị gián đoạn. Đang thử lại…
    Tối thiểu
    Đang kết nối với ORLAVO Live…
    Kim Ngưu không bao giờ hỏi giá. Kìa, có một người, xách bốn túi.
    Chưa gửi được, vì một trong hai người đã chặn người kia.
    Ngửi thấy không? À không được. Thịt xiên nướng. Mình chịu khổ thay mọi người đây.
    Đã hết thời gian lên chỗ. Vui lòng thử lại.
    Mười hai cách đọc khoảnh khắc chào đời.
    Đổi đầu ra âm thanh
    Rời buổi phát
    Đổi câu hỏi
    Đang xác nhận trạng thái phát. Đang thử lại…
    Đóng danh sách
    Thông báo đang tắt nên bạn có thể bỏ lỡ cuộc gọi, đơn tư vấn và buổi phát trực tiếp.
    Không thể đưa người này xuống. Vui lòng thử lại.
    Trăng tròn đâu làm ta kỳ lạ. Nó chỉ giữ ta thức đủ lâu để nhận ra thôi.
    Mơ bị đuổi lúc nào cũng hết ở cầu thang. Chưa ai bị bắt cả. Mình hỏi rồi.
    Dành cho người có đơn đăng ký chuyên gia đã được duyệt
    bạn cần một chân trời rộng
    Đã tìm xong
    Danh sách buổi phát
    ghi chép muốn gãy tay ✍️✨
    Tiếp tục phát
    Không thể kết thúc buổi phát. Vui lòng thử lại.
    Chúng tôi đang xác nhận khoản thanh toán này với cửa hàng. Vui lòng không trả lại lần nữa.
    Xác nhận kết thúc buổi tư vấn này?
    Sẽ có người muốn bạn trả lời ngay. Bạn có thể xin thêm chút thời gian.
    Tòa Tháp. Bình tĩnh, là cái kệ bếp nhà mình thôi. Sập hôm thứ Ba.
    Đang kích hoạt tư vấn tính phí...
    ID buổi phát
    tiếng gọi cần được đáp lại
    Chưa gửi được đánh giá
    Bạn có thể đổi vai trò sau khi được duyệt.
    Buổi tư vấn này đã hết lượt trả lời.
    Áp dụng mức phí tư vấn tiêu chuẩn
    Không thể mở buổi tư vấn này. Vui lòng thử lại.
    Không tính phí trong lúc tư vấn miễn phí
    Tư vấn
    Không thể bật máy ảnh. Hãy đóng ứng dụng khác đang dùng máy ảnh rồi mở lại trang này.
    Đi dạo một chút khi trời còn sáng.
    Lối tự do
    Chưa có phòng thoại đang phát trực tiếp.
    Chưa có cuộc gọi nào được kết nối. Bạn có thể bắt đầu lượt tư vấn khác.
    Xóa nội dung tìm
    Ổn định
    Cần nước thì nháy mắt hai cái nhé.
    Đã dùng hết
    Còn kịp một chuyện nữa. Chuyện ngắn, hoặc chuyện dài kể nhanh.
    Đang tải danh sách...
    Mình nên ở lại hay ra đi?
    Điều đặc biệt sắp ra mắt
    Bát nhỏ, thìa to. Triết lý sống của mình chỉ có thế.
    Hãy thử từ khác nhé.
    Bạn không thể nhờ chuyên gia này tư vấn.
    Câu hỏi ngớ ngẩn cứ hỏi nhé. Đó là nghề của tụi mình.
    Người đối thoại
    Vì sao dạo này mình thấy bế tắc?
    mình xí chỗ này mãi mãi nhé 🪑💜
    Cài đặt này đã được đổi trên thiết bị khác. Vui lòng kiểm tra rồi thử lại.
    Viết đánh giá
    Bạn đã chặn chuyên gia này. Hãy bỏ chặn để được tư vấn.
    Không phải mình. Tay mình để trên bàn mà.
    Cảm ơn thầy. Giờ tôi biết phải làm gì rồi.
    **Một người điềm tĩnh**, ít lời, luôn đúng giờ và ở lại dọn dẹp cùng bạn.
    Tổng quan
    Bạn đang có một buổi tư vấn thoại chưa kết thúc với chuyên gia này.
    Không thể tải chân dung. Hãy thử lại để khôi phục kết quả đã có hoặc tạo lại chân dung.
    Hành tinh nào đang giúp mình?
    dùng những gì mình đang có
    Tư Vấn Chuyên Nghiệp 1V1
    Đã hết danh sách.
    Gợi ý này không còn nữa
    Về nhà mới: mang gạo vào trước, rồi đến đèn. Ti vi thì từ từ.
    Nội dung của thông báo này đã kết thúc hoặc bị xóa.
    Bạn là người thắp đèn, rồi lại bảo có gì đâu.
    Đang vào buổi phát…
    Nữ Tư Tế
    Cây nhà mình nghe hết tâm sự của mình. Nó lớn tốt lắm.
    Xem ai đang ở đây
    Nữ thần
    Không thể lưu chân dung. Vui lòng thử lại.
    Bạn học sâu và là chỗ dựa khi người khác cần lời khuyên. Hãy tin vào phán đoán của chính mình.
    trúng tim mình rồi 🥺
    Ai số tám? Tuần này tiêu bao nhiêu? Thật thà nhé, ngân hàng thật thà lắm.
    Mở một buổi tư vấn để trò chuyện tiếp.
    Con số tuần này của mình nằm trong tài khoản. Buồn lắm.
    Quá nhiều yêu cầu. Hãy thử lại sau ít phút.
    Ai muốn kể giấc mơ của mình? Xin lên ghế, cứ từ từ nhé.
    Xin lỗi, nồi canh. … Rồi. Con đang bay, rồi nhớ ra đôi giày à?
    Xem trước chân dung người bạn đời
    Đang thu hồi…
    Nếu muốn, bạn kể thêm nhé.
    Tối nay là cung Thiên Di. Không phải chuyện hành lý, mà là bạn là ai ở nơi không ai biết bạn.
    Hiện bạn chưa thể viết đánh giá.
    Gấp lá số lại một phút. Không có nó, bạn đã biết gì về mình?
    Buổi phát này đã kết thúc hoặc không còn. Hãy quay lại danh sách và chọn buổi phát khác.
    Đang tải người theo dõi...
    Mình ra mười một. Dừng ở đó hay mình là số hai?
    Tư vấn 1-1 miễn phí
    Mình viết cho anh ấy một lá thư rồi không gửi. Mà thư hay lắm.
    Cuộc trò chuyện này đã bị xóa
    Chúng tôi đã nhận và đang kiểm tra giấy tờ. Bạn không cần làm gì thêm.
    Chưa thể xác nhận kết quả thanh toán. Nếu Google Play đã tính phí, vui lòng kiểm tra lại số dư sau.
    Đã xác minh
    Cứ từ từ nhé, tụi mình đang nghe đây.
    Kim đến từ mặt bàn gọn gàng, và thỉnh thoảng từ một lời từ chối dứt khoát.
    Đang chờ khách hàng quyết định.
    Bạn gây dựng sự ổn định bằng kiên nhẫn và chăm chỉ. Hãy tận hưởng thành quả và đôi khi thử điều mới.
    Thỏa thuận tư vấn thoại
    Ẩn danh
    Người này cho điều mà người kia cần để lớn lên. Thỉnh thoảng hãy đổi vai.
    dành một buổi tối ở riêng với câu hỏi này
    Dịch vụ tạo chân dung hiện không khả dụng. Vui lòng thử lại sau.
    Phân tích này quá lớn. Hãy điều chỉnh rồi thử lại.
    Đội mình
    hỏi thêm một câu vì tò mò
    Bạn không thể tự tư vấn cho mình.
    Buổi tư vấn này đã kết thúc.
    Mỗi lần đập còn có
    Mình nói về tiền một cách bình tĩnh nhé.
    Nhiệm vụ và phần thưởng có thể thay đổi. Mục Điểm thưởng luôn hiển thị thông tin mới nhất.
    Để lá này nằm yên một chút. Đừng đọc tên. Người phụ nữ trong tranh đang nhìn gì?
    Chưa gửi được đánh giá. Vui lòng thử lại.
    Lời của người lạ đôi khi lại ở với mình lâu hơn.
    Kết thúc buổi phát? Mọi người sẽ rời đi.
    Đang theo dõi
    Mạng của người đối thoại
    Không thể bắt đầu tư vấn miễn phí. Vui lòng thử lại.
    Không thể tải các buổi tư vấn của bạn.
    Số chín, tối nay hãy tử tế với chính mình. Lần này không đùa đâu.
    Tiếp tục buổi tư vấn?
    Đã đánh giá
    Bạn nhận ra điều người khác bỏ lỡ. Hãy chia sẻ ý tưởng sớm, đừng chỉ giữ trong đầu.
    Thanh toán chưa hoàn tất. Vui lòng kiểm tra đơn hàng trong App Store trước khi thử lại.
    mình số 4, vừa gọi cho dì xong 😂
    Mình đang ở giai đoạn nào của cuộc đời?
    Có con diều mắc trên mái chùa. Chẳng ai phiền, con diều cũng không.
    Ai tóm tắt giúp mình với? Mình vào muộn.
    Tính hai lần ra hai tính cách.
    Thôi lên sóng
    Xác minh danh tính
    Mình là người bỏ đi mà vẫn nhớ, có bình thường không?
    Mở chân dung người bạn đời định mệnh
    Tôi làm kế toán hai mươi năm. Con số không nói dối. Người thì có, ở dòng mười bốn.
    Đang xác nhận
    Đang xác nhận kết quả PK…
    cân cả hai bên thật bình tĩnh
    luôn tìm được lối đi
    Yêu cầu chưa đầy đủ. Hãy xem lại lựa chọn rồi thử lại.
    Sắp tới
    Gặp nhau rồi kể mình nghe hết nhé ✨
    Sao Tử Vi không biến ai thành vua. Nó chỉ làm người ta ghét xếp hàng.
    Bạn có thể tư vấn sau khi được chứng nhận.
    Bạn có thể đánh giá sau buổi tư vấn đầu tiên.
    Cuối cùng cũng nộp xong báo cáo, đêm qua mình ngủ như chết.
    Tóm tắt tư vấn
    Lúc không quyết được thì bạn làm gì?
    Đang tải thông tin xác minh...
    Hiện không có buổi tư vấn nào.
    Chia sẻ ID phiên với người dùng khác đã đăng nhập để họ tham gia.
    Buổi tư vấn đang mở để hỏi và trả lời.
    Sáng nay mà hỏi thì mình nói ngược lại cơ. Giờ thì không chắc nữa.
    Danh sách ngân hàng tùy theo quốc gia
    Xóa dấu chân
    Hiện không thể bỏ chặn. Hãy thử lại sau.
    Không cập nhật được danh sách chặn. Vui lòng thử lại.
    gánh nặng đã đầy
    Mình đây.
    Tuần trước mình tha thứ cho một người. Là chính mình.
    Danh sách chặn đã đầy. Hãy bỏ chặn một người trước.
    bạn học cách dùng lòng can đảm đúng lúc
    Bạn không theo khuôn mẫu và dễ thích nghi. Hãy chọn một hướng đi và bền bỉ trau dồi.
    đặt bớt gánh nặng xuống
    Trạng thái xác minh
    Tư vấn ngay
    Lại mơ rụng răng. Luật của mình: uống nước, gọi cho mẹ.
    Chuyển danh tính
    Được rồi. Cứ để nó lắng xuống, còn vướng gì thì quay lại nhé.
    Xin chào, tôi đang trong cuộc gọi thoại. Hãy gửi tin nhắn bên dưới, tin mới nhất sẽ hiện ở đây.
    Lời mời tư vấn miễn phí của bạn đang được gửi.
    Vừa xáo vừa nghĩ câu hỏi, tay chán thì dừng. Tay biết đấy.
    Đang kiểm tra kết quả thanh toán. Số dư sẽ cập nhật sau khi xác nhận. Vui lòng không thanh toán lại.
    Đã hết thời gian để tiếp tục. Cuộc gọi sẽ kết thúc.
    Phiên phát trực tiếp đã hết hạn. Kết nối lại để tiếp tục.
    Ở nơi không ai biết, mình dũng cảm hơn. Chưa bao giờ mình nghĩ thế.
    Chưa kết thúc được buổi tư vấn. Vui lòng thử lại.
    Sao Kim mình ở Sư Tử, nên vâng, mình đã mua cái cốc đẹp đó.
    Bỏ phiếu! Trái là bắp nướng, phải là bánh putu. Mọi người bảo đâu mình đi đó.
    Không có gói đang dùng
    Phiên đăng nhập của bạn đã kết thúc. Hãy đăng nhập rồi quét lại mã.
    Xác minh ngay
    Quy định tư vấn
    Chợ đêm là nơi tử tế. Ai cũng hơi đói, và không ai một mình.
    Đăng ký tư vấn viên
    Mình sẽ chép một câu dán lên tủ lạnh.
    Đang rời buổi phát…
    Tìm buổi phát
    Tối qua mình làm hòa với anh trai. Mình số chín.
    Trước đây mình cứ tưởng chỉ có mình như vậy.
    Không thể liên kết tài khoản này. Vui lòng thử lại.
    Thu nhỏ buổi phát
    Đập ×1
    Câu trả lời vẫn đang được viết.
    Hai bạn số một đi ăn: ai chọn quán? Không ai nhường ai. Nhịn đói.
    Đang kiểm tra quyền đánh giá...
    Đánh giá buổi tư vấn
    Đang kiểm tra kết quả thanh toán. Bạn sẽ không bị trừ xu hai lần.
    Đổi câu khác
    Hiện không thể tải danh sách theo dõi.
    Tài khoản này không thể mua sản phẩm nạp tiền. Hãy đổi sang Play Store Malaysia rồi thử lại.
    Buổi phát của tôi
    Vẫn hành lang đó, lần thứ ba trong tháng. Lần này mình mở cửa: là một căn bếp.
    trời ơi ốp điện thoại mình đúng màu 😱
    · Tự động tặng
    Không mở được ứng dụng đó. Liên kết đã được sao chép, bạn có thể dán ở bất kỳ đâu.
    Ưu đãi người dùng mới đang áp dụng. Thời gian miễn phí còn lại sẽ mất khi kết thúc.
    Nửa phòng ngủ rồi mà mình vẫn còn đua. Thử tưởng tượng mình đánh thức các bạn xem.
    Đặt tên cho buổi phát
    Xóa tất cả
    Cô không bao giờ dọa ai. Vì thế mình cứ quay lại.
    ôm mọi người 🫂
    Cẩn thận với tiền bạc chỉ hứa miệng. Ngoài ra, năm nay khá thuận với bạn.
    Vào để hỏi tương lai, ở lại vì mọi người.
    Bài bảo kiên nhẫn. Mình hỏi lại. Nó nhắc lại, to hơn.
    ORLAVO Coins và các báo cáo của bạn cũng sẽ mất, không thể khôi phục.
    Ghi lại mọi khoản chi trong bảy ngày.
    Hồng hào
    Người này rời chỗ và không thể nói cho đến khi bạn cho phép lại.
    Không tìm thấy phòng nào
    Chuyên gia này không còn hoạt động.
    Nước đang đun rồi. Ai mệt cả ngày thì uống gừng, còn lại uống trà nhài.
    Bên kia không tham gia nên phòng chờ đã đóng.
    Mời xuống
    Chưa có đơn nào
    Mình thử cách tuần trước mọi người nói rồi. Cũng hiệu nghiệm phết.
    Hiện chưa có phòng nào mở
    Thở đi mọi người. Chỉ là điểm thôi. … Sát nút à? Sát cỡ nào?
    Chưa ghé thăm không gian nào
    cho mọi người thấy điều làm mình vui
    THÔI XONG họ đuổi kịp rồi 😱
    Tuyệt vời!
    Sao dữ ở cung yên như cây đàn dương cầm trong căn hộ nhỏ. Phải học chơi thật khẽ.
    Vòng nhanh: một từ cho tuần của bạn. Không, Kevin, “ăn” là lần trước rồi.
    Rơi ra hai lá thì có tính không?
    Chi tiết bổ sung
    Ở đây chưa có quà nào
    Da hồng hào
    Cứ thong thả. Bạn còn muốn hỏi gì nữa không?
    Đóng phòng cho mọi người
    Nếu lá số làm bạn sợ, gấp lại rồi nhìn người ấy. Lá số chỉ là lời giới thiệu thôi.
    Xin lỗi, tôi không thể giúp về chủ đề đó. Hãy thử câu hỏi khác.
    nắm dây cương và đi một hướng
    Trà nào uống không mất ngủ vậy?
    Số không có tính không ạ?
    Cho mình uống ngụm nước. Mọi người nói chuyện đi nhé.
    Chưa phải lúc
    Thổ đến từ bữa ăn đúng giờ, và từ một giờ mỗi ngày không bao giờ xê dịch.
    Chỉ thở vào micro cũng được. Tuần trước có bạn làm thế, ai cũng thấy nhẹ lòng.
    Hoàng đạo
    Cuộc gọi kết thúc khi hết xu. Bạn có thể gác máy bất cứ lúc nào.
    Có câu trả lời chỉ đến khi không ai vội.
    Người ta xin số trúng vé số. Tôi chỉ có con số xui: giá tờ vé.
    Nghe những chuyện thế này, thở cũng nhẹ hơn.
    Làm mới
    Mẹ mình luôn để phần một tách cho người về muộn nhất. Phòng này giống vậy.
    Không có hồ sơ nào.
    Mệt mỏi là một lời nhắn, không phải sự yếu đuối.
    Chưa có ai để mời.
    Cung hoàng đạo
    Thể lệ
    Bạn nói ra được là tốt rồi. Quanh bạn có ai biết chuyện này không?
    **Được, đừng chờ dấu hiệu nữa.** Đây chính là dấu hiệu.
    Mình nói với bố là con tự hào về bố. Bố bảo “ăn cơm chưa”. Thế là có rồi đấy.
    Mình chưa biết ngày sinh của bạn. Hãy thêm vào hồ sơ để mình nói chính xác hơn.
    Khám phá con đường phía trước
    **Có lẽ không như bạn hình dung.** Hãy chừa chỗ cho một kết thúc khác.
    Mình đã chậm rãi dò lại cùng cuốn lịch.
    Mình thường hỏi ý con cá vàng. Nó bảo: bụp.
    bà ơi con nhớ bà 🥺
    Chủ đề này chưa có phòng nào
    Mời mọi người vào phòng
    Ai chưa nói gì nào? Không ép đâu, mình chỉ thích nghe giọng mọi người.
    Trò chuyện không phân tích
    Chỉ máy ảnh trước mới lật gương được
    cảm xúc còn chưa rõ
    Hãy cho phép micrô trong cài đặt để mọi người nghe thấy bạn.
    Sức khỏe & lối sống
    Người dùng đã hủy
    Thở ra rồi. Màn hình máy tính mờ luôn.
    Khôi phục tất cả hiệu ứng làm đẹp về giá trị mặc định?
    Xanh. Cánh cửa màu xanh, và nó thở.
    Chỉ người có mật khẩu mới vào được
    Chưa có gói giải bài nào
    Không bắt đầu phát được do lỗi không rõ
    Hiện chưa có gói nào.
    Bỏ theo dõi chủ phòng này? Bạn sẽ không biết khi họ mở phòng.
    Cùng nói chuyện bằng giọng nói
    Chưa có hồ sơ nào.
    Nói lại được không ạ? Ấm nước nhà mình vừa réo.
    Mọi người tìm ra phòng này thế nào vậy?
    Bạn nào mới vào thì ngồi đâu cũng được, lúc nào thích thì chào.
    Bạn dễ quy tụ mọi người cùng làm việc. Hãy rõ ràng chuyện tiền bạc trước để giữ trọn lòng tin.
    Im lặng chút. Nghe ếch kêu không? Năm nay chúng đến sớm.
    Chưa có đánh giá nào.
    Nước trong mơ là cảm xúc chưa có tên. Nước của con lặng hay đang chảy?
    Người này không thể vào phòng nào của bạn nữa
    Đây là hốc cây. Cứ nói ra, chuyện sẽ ở lại trong cây.
    Mời ra khỏi phòng
    làm ít hơn nhưng bền hơn
    Làm mới người nghe
    Hãy rời phòng hiện tại trước đã.
    Mình thích ở đây không ai vội vàng.
    Giờ có quan trọng hơn ngày không thầy?
    Hãy cho phép dùng micrô để mọi người nghe thấy bạn.
    Thở ra trước khi mình lật lá tiếp theo. Tất cả nhé. Mình nghe thấy mọi người đang nín thở.
    **Dấu hiệu còn ít quá.** Hỏi cho rõ đã, rồi hãy nghĩ tiếp.
    Chưa có nội dung nào
    gọi cho mẹ ngay đây 📞💗
    Trong bóng tối dễ nói hơn. Cảm ơn mọi người đã để đèn nhỏ.
    Công ty bắt mặc đen? Mặc màu may mắn ở chỗ chỉ mình biết. Tất cũng tính!
    Chỉ chủ phòng mới làm được việc này.
    Mọi người lại thấy tin nhắn mới của người này
    Bạn mang đến sự ấm áp và nhiều ý tưởng hay. Hãy làm xong việc đã bắt đầu trước khi tìm niềm vui mới.
    không khí tối nay ✨
    Cung trống không phải đời trống. Hãy nhìn cung đối diện.
    Từ chối lời mời
    Đáng lẽ mình phải ngủ rồi. Đừng mách đồng hồ báo thức.
    Mời người nghe
    Cung bay vào
    Bạn đã được mời xuống khỏi chỗ ngồi.
    Bà mình bảo: kể ác mộng cho dòng nước chảy, trưa là hết.
    Gật đầu mạnh quá, tai nghe rơi vào tô canh.
    Chỉ dùng cho gọi thoại
    để người khác cùng tham gia
    Màu may mắn của mình là “cái nào khô rồi”.
    Ngày và giờ sinh
    Chưa làm mới được. Đây là dữ liệu gần nhất.
    Có cần giờ sinh chính xác không chị?
    sự thật không thể chờ thêm
    Đưa ra khỏi phòng
    Tổng người xem
    Tất cả thông báo hệ thống và dịch vụ sẽ bị xóa. Không thể hoàn tác.
    Đóng phòng? Mọi người sẽ rời đi.
    Đã mời xuống khỏi chỗ ngồi.
    Kích thước mũi
    Bạn đã được mời xuống khỏi chỗ ngồi
    Không còn nội dung nào nữa
    Quà nhận được sẽ nằm trong ba lô, không hết hạn. Hiệu ứng hiện khi bạn tặng quà cho chủ phòng.
    Rời cuộc gọi và quay lại
    Nghe xong mình sẽ gọi cho chị. Mấy tuần rồi chưa nói chuyện.
    Cho câu hỏi khó buông
    Chuyên gia không còn hoạt động
    Định ghé năm phút thôi. Đó là một tiếng trước.
    Đã chặn. Người này sẽ rời phòng ngay.
    Bay vào
    Tổng hợp
    làm cho xong, rồi ăn mừng
    Bạn nhường trong chuyện nhỏ, nhưng không nhường trong chuyện lớn.
    **Có lẽ là chưa.** Còn một chuyện khác cần xong trước.
    Chàng Khờ
    Mặt Trăng không nói dối. Cô ấy chỉ hé một nửa, nửa còn lại để bạn sốt ruột.
    Tạm ngưng
    **Cứ để đó đã.** Ngủ một đêm rồi hãy nghĩ lại.
    Mình đang cười đấy, phòng khi mọi người không nghe thấy.
    Đưa người này ra khỏi phòng? Họ không thể quay lại.
    Khoan, quay lại chút. Rồi chị ấy nói sao?
    Không mở được cuộc trò chuyện
    Mình trước nhé. Hôm nay mình nói “không sao” bốn lần, thật sự không sao một lần.
    Chưa có chuyên gia nào
    Lời mời thoại 1v1 mới
    Chưa có cuộc trò chuyện nào
    Không thể mở lời mời này.
    Bạn đang gọi cho người khác. Hãy kết thúc cuộc gọi đó trước.
    Người đã khuất về trong áo đẹp. Ông nhà tôi mặc áo đi chợ, nên tôi biết ông không vội.
    Làm sao để lòng mình yên hơn?
    Câu hỏi tối nay: lý trí hay con tim? Thu Hà không được nói “cái bụng”.
    Nội dung không còn hiệu lực
    Muốn lên ngồi hàng đầu lắm mà cái sofa không cho.
    Hôm nay sông cạn. Thấy cả mấy bậc thềm cũ.
    Không có báo cáo nào.
    Ô long, nước thứ ba. Chờ là chờ nước thứ ba.
    Tuần này, hãy nói ra một điều mà bạn thường chỉ nghĩ trong lòng.
    Mời xuống khỏi chỗ
    nói to lên cho mình nghe với 🗣️💕
    Khác & tổng hợp
    Một người lắng nghe điềm tĩnh, môn nào cũng biết đôi chút và biết người bạn nào rành hơn.
    Nhận phân tích và lời khuyên sâu hơn để tìm ra hướng đi.
    Báo cho tôi khi rảnh
    sự kết thúc nhường chỗ cho điều mới
    **Được, nhưng nhớ chừa đường lui.** Thử một lần trước khi hứa với ai.
    Sáng nay mình gọi cho mẹ. Hai mẹ con cười cả tiếng đồng hồ.
    tiếng nói lặng lẽ bên trong
    niềm hy vọng trở lại
    Chưa có ai để mời
    Mọi người đang nghe ở đâu thế?
    nhìn cả từ phía bên kia
    Bà mình ngày xưa cũng chọn màu như thế. Mình quên mất.
    **Có thể lắm, nếu bạn cũng bước nửa đoạn đường.**
    Mình quên mất là mọi thứ có thể đơn giản thế này.
    thả cả trái tim 🫶
    Mình đang nghe trong bồn tắm. Xin đừng ai bật camera.
    Chọn ngày
  `,
};
